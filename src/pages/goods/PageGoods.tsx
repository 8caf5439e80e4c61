import { observer } from 'mobx-react-lite'
import { Activity, useState } from 'react'
import { ConfiguredGoodsList, type GoodsListSettings } from '#/rebate/lists/ConfiguredGoodsList.tsx'
import type { DirPageState } from '../DirPageState.ts'
import type { PageLayout } from '../pageLayout.ts'
import type { GoodsTab } from './goodsListSettings.ts'
import { ListTabStrip } from './ListTabStrip.tsx'

/** The goods that close a server page, as one list or as one for each tab. */
export function PageGoods({ state, layout }: { state: DirPageState; layout: PageLayout }) {
  const { goodsList, goodsTabs } = layout
  if (goodsTabs.length > 0) return <TabbedGoods state={state} tabs={goodsTabs} />
  return goodsList && <GoodsOfPage state={state} settings={goodsList} />
}

/** A list is loaded when its tab is first opened, and kept from then on. */
function TabbedGoods({ state, tabs }: { state: DirPageState; tabs: GoodsTab[] }) {
  const [selected, setSelected] = useState(0)
  const [opened, setOpened] = useState<ReadonlySet<number>>(new Set([0]))

  const select = (index: number) => {
    setSelected(index)
    setOpened(new Set([...opened, index]))
  }

  return (
    <>
      <ListTabStrip items={tabs.map(({ tab }) => tab)} selected={selected} onSelect={select} />
      <div className="min-h-[calc(100cqh-60px)]">
        {tabs.map(
          ({ settings }, index) =>
            opened.has(index) && (
              <Activity key={index} mode={index === selected ? 'visible' : 'hidden'}>
                <GoodsOfPage state={state} settings={settings} />
              </Activity>
            ),
        )}
      </div>
    </>
  )
}

const GoodsOfPage = observer(function GoodsOfPage(props: {
  state: DirPageState
  settings: GoodsListSettings
}) {
  const { state, settings } = props
  return (
    <ConfiguredGoodsList
      {...settings}
      keyword={state.keyword}
      refreshToken={state.refreshToken}
      onReloadComplete={() => state.onReloadComplete()}
    />
  )
})
