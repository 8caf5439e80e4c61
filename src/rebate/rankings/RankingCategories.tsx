/*
 * Shows a ranking split into categories, with the podium of the chosen one above tabs and
 * swappable lists. Each category has its own RankedGoods; loading the first page of its list also
 * fills its podium, so the two need no separate request. The pager's selected index ties the
 * podium, the tab strip and the pages together.
 */
import { useState } from 'react'
import type { GoodsPage } from '#/services/platforms/goodsPages.ts'
import { BelowHead } from '#/ui/list/BelowHead.tsx'
import { TabPages } from '#/ui/tabs/TabPages.tsx'
import { TabStrip } from '#/ui/tabs/TabStrip.tsx'
import { useTabPager } from '#/ui/tabs/useTabPager.ts'
import { RankedGoods } from './RankedGoods.ts'
import { RankingCategoryList } from './RankingCategoryList.tsx'
import type { RankingLook } from './RankingLook.ts'
import { RankingPodium } from './RankingPodium.tsx'

interface RankingCategoriesProps<Category> {
  categories: Category[]
  /**
   * Pages count from 1, and the first one supplies the podium.
   */
  fetchGoods: (page: number, category: Category) => Promise<GoodsPage>
  look: RankingLook
}

/** The podium of the chosen category, and below it all categories with the places that follow. */
export function RankingCategories<Category extends { title: string }>(
  props: RankingCategoriesProps<Category>,
) {
  const { categories, fetchGoods, look } = props
  const pager = useTabPager(0)
  // Made once, on the first render, so that loaded goods survive later ones. Categories or a
  // fetchGoods that change afterwards do not reach these rankings; the labels do follow the new
  // categories, so their order and number must stay the same.
  const [rankings] = useState(() =>
    categories.map((category) => new RankedGoods((page) => fetchGoods(page, category))),
  )
  return (
    <div className="flex h-full flex-col">
      <BelowHead head={<RankingPodium ranking={rankings[pager.selected]} look={look} />}>
        <div className="flex min-h-0 flex-1 flex-col rounded-t-2xl bg-page">
          <TabStrip
            {...pager.stripProps}
            labels={categories.map(({ title }, index) => <span key={index}>{title}</span>)}
            className="shrink-0 gap-1 px-3 py-2"
            tabClass="h-8 rounded-full px-3.5 text-[13px] text-muted aria-selected:bg-main aria-selected:font-semibold aria-selected:text-on-main"
          />
          <TabPages
            pager={pager}
            pages={rankings.map((ranking, index) => (
              <RankingCategoryList key={index} ranking={ranking} look={look} />
            ))}
          />
        </div>
      </BelowHead>
    </div>
  )
}
