/*
 * Shows one paged list of a channel. The hook turns fetchPage into a controller, RefreshList draws
 * from it, and row makes the card of each item.
 */
import { BackToTop } from '#/ui/list/BackToTop.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { usePagedList } from '#/ui/list/usePagedList.ts'
import type { ChannelList, ChannelView } from './ChannelView.ts'

type ChannelGoodsProps<Item> = Pick<ChannelList<Item>, 'fetchPage'> &
  Pick<ChannelView<Item>, 'row' | 'columns' | 'spacing' | 'hasBackToTop'>

/** One list of a channel. */
export function ChannelGoods<Item>(props: ChannelGoodsProps<Item>) {
  const { row, columns, spacing = 8, hasBackToTop } = props
  // The one spacing serves between columns, around the list and, as padding, below each row.
  const list = (
    <RefreshList
      controller={usePagedList(props.fetchPage)}
      columns={columns}
      spacing={spacing}
      padding={spacing}
      itemBuilder={(_, item) => <div style={{ paddingBottom: spacing }}>{row(item)}</div>}
    />
  )
  return hasBackToTop ? <BackToTop>{list}</BackToTop> : list
}
