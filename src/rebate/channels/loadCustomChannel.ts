import { isNotBlank } from '#/lib/texts.ts'
import { type ChannelBlock, contentService } from '#/services/ContentService.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { parseHexColor } from '#/ui/style/colours.ts'
import type { ChannelList, ChannelView } from './ChannelView.ts'

/** The first block says how the channel looks; each block with goods is a tab. */
export async function loadCustomChannel(id: string): Promise<Partial<ChannelView<RebateGoodsItem>>> {
  const blocks = await contentService.fetchCustomCate(id)
  const { appUrl = '', backgroundColor } = blocks[0]?._attr ?? {}
  return {
    banner: appUrl ? appUrl.replace(/^http:/, 'https:') : undefined,
    lists: blocks.filter(({ type }) => type === 'list').map(listOfBlock),
    colour: isNotBlank(backgroundColor) ? parseHexColor(backgroundColor) : '',
  }
}

function listOfBlock({ _attr }: ChannelBlock): ChannelList<RebateGoodsItem> {
  const { appName, name, auto_form, goodsList } = _attr
  const query = { ...auto_form, item: goodsList.map(({ id }) => id).join() }
  return {
    title: appName || name,
    // The request knows no pages: a second one would bring the same goods again.
    fetchPage: async () => ({ items: (await contentService.fetchCustomList(query)).items }),
  }
}
