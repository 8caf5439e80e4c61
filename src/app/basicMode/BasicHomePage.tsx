/*
 * Loads the categories once for the page and turns them into tabs, with a goods list behind each.
 * A settings button lies over the tab strip, and a banner at the bottom offers the way to the
 * whole application. The banner keeps its own shown state, so closing it leaves the tabs and their
 * lists alone.
 */
import { useState } from 'react'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { channelListApi } from '#/services/platforms/ChannelListApi.ts'
import { Button } from '#/ui/form/Button.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { fade } from '#/ui/style/colours.ts'
import { TabPagesView } from '#/ui/tabs/TabPagesView.tsx'
import { BasicGoodsListView } from './BasicGoodsListView.tsx'
import { promptFullModeConsent } from './prompts.tsx'

/** The whole application in basic mode: goods by category. */
export function BasicHomePage() {
  // The found categories feed both the titles and the pages below, so a title and its goods share
  // the same index.
  const categories = useLoadedValue(channelListApi.fetchNineCate)
  // The coloured strip reaches 44px below the top inset and the tabs begin 4px below it, so the
  // labels are drawn on that colour. The 40px of padding at the right end of the tab strip leaves
  // room for the settings button placed over it.
  return (
    <PageFrame bottomBar={<FullModeBanner />} statusBarIconBrightness="light">
      <div className="absolute inset-x-0 top-0 h-[calc(var(--inset-top)+44px)] bg-main" />
      <div className="relative h-full pt-[calc(var(--inset-top)+4px)]">
        <DataListView
          controller={categories}
          loadingCentred
          contentBuilder={(found) => (
            <TabPagesView
              tabTitles={found.map(({ title }) => (
                <span key={title} className="text-base in-aria-selected:text-[17px]">
                  {title}
                </span>
              ))}
              pages={found.map((category) => <BasicGoodsListView key={category.id} category={category} />)}
              selectedLabelColour="var(--on-main)"
              unselectedLabelColour={fade('var(--on-main)', 0.8)}
              stripPadding="0 40px 0 0"
              className=""
            />
          )}
        />
        <button
          type="button"
          aria-label="设置"
          className="absolute top-[calc(var(--inset-top)+4px)] right-0 grid size-10 place-items-center text-on-main"
          onClick={() => pushNamedRoute('/basicSettings')}
        >
          <Icon name="gear" />
        </button>
      </div>
    </PageFrame>
  )
}

function FullModeBanner() {
  const [shown, setShown] = useState(true)
  // A closed banner still leaves a strip as high as the bottom inset, which the open banner covers
  // with its own padding. As the choice is plain component state, the banner is back whenever it
  // is mounted anew.
  if (!shown) return <div className="h-(--inset-bottom) shrink-0" />
  return (
    <aside className="flex shrink-0 items-center gap-1 bg-surface py-2 pr-2 pb-[calc(var(--inset-bottom)+8px)] pl-4 text-sm">
      <span className="flex-1 text-balance">进入标准模式体验更多功能~</span>
      <Button className="px-4 py-2 text-[13px]" onClick={promptFullModeConsent}>
        立即体验
      </Button>
      <button type="button" aria-label="关闭" className="p-2 text-muted" onClick={() => setShown(false)}>
        <Icon name="close" size={20} />
      </button>
    </aside>
  )
}
