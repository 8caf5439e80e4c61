import { PageNotice } from '#/ui/list/PageNotice.tsx'
import { fade } from '#/ui/style/colours.ts'
import { TabPagesView } from '#/ui/tabs/TabPagesView.tsx'
import { ChannelGoods } from './ChannelGoods.tsx'
import type { ChannelView } from './ChannelView.ts'

/** The lists of a channel, each under its tab. */
export function ChannelTabs<Item>({ lists = [], textColour, ...view }: ChannelView<Item>) {
  const pages = lists.map((list, index) => <ChannelGoods key={index} {...view} fetchPage={list.fetchPage} />)
  if (pages.length === 0) {
    return <PageNotice message="暂无数据" />
  }
  if (lists.length === 1 && !lists[0]?.title) return pages[0]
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
