/*
 * Shows the lists of a channel as tabs, as a bare list, or as a notice when there are none. Each
 * list gets a ChannelGoods of its own, which holds its paging and draws items by the channel's row
 * function.
 */
import { BackToTop } from '#/ui/list/BackToTop.tsx'
import { PageNotice } from '#/ui/list/PageNotice.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { usePagedList } from '#/ui/list/usePagedList.ts'
import { fade } from '#/ui/style/colours.ts'
import { TabPagesView } from '#/ui/tabs/TabPagesView.tsx'
import type { ChannelList, ChannelView } from './ChannelView.ts'

/** The lists of a channel, each under its tab. */
export function ChannelTabs<Item>({ lists = [], textColour, ...view }: ChannelView<Item>) {
  // Paging uses a hook, so each list needs its own component: hooks called in this loop would
  // change in number with the lists.
  const pages = lists.map((list, index) => <ChannelGoods key={index} {...view} fetchPage={list.fetchPage} />)
  if (pages.length === 0) {
    return <PageNotice message="暂无数据" />
  }
  // A lone list with a title still gets its tab; without one there is nothing to write on it.
  if (lists.length === 1 && !lists[0]?.title) return pages[0]
  // Tabs not selected take the text colour faded to 0.75. Without a text colour both stay
  // undefined, which leaves the choice to TabPagesView.
  return (
    <TabPagesView
      tabTitles={lists.map(({ title }) => title)}
      pages={pages}
      selectedLabelColour={textColour}
      unselectedLabelColour={textColour && fade(textColour, 0.75)}
      className=""
    />
  )
}

type ChannelGoodsProps<Item> = Pick<ChannelList<Item>, 'fetchPage'> &
  Pick<ChannelView<Item>, 'row' | 'columns' | 'spacing' | 'hasBackToTop'>

/** One list of a channel. */
function ChannelGoods<Item>(props: ChannelGoodsProps<Item>) {
  const { row, columns, spacing = 8, hasBackToTop } = props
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
