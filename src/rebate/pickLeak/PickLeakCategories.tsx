/*
 * Joins a list for each category with two ways to choose one: the strip along the lower edge and a
 * sheet with all categories. Both act on the same pager, so the strip, the sheet's mark and the
 * visible list agree. Categories are known by their index throughout, which is why pages, labels
 * and chips must keep the same order.
 */
import type { PickCategory } from '#/services/platforms/ChannelListApi.ts'
import { showBottomSheet } from '#/ui/dialogs/showAppDialog.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { TabPages } from '#/ui/tabs/TabPages.tsx'
import { TabStrip } from '#/ui/tabs/TabStrip.tsx'
import { useTabPager } from '#/ui/tabs/useTabPager.ts'
import { PickLeakCategoryChips } from './PickLeakCategoryChips.tsx'
import { PickLeakList } from './PickLeakList.tsx'

/** A list for each category, and the categories along the lower edge. */
export function PickLeakCategories({ categories }: { categories: PickCategory[] }) {
  const pager = useTabPager(0)
  const titles = categories.map(({ title }) => title)

  // The sheet gets the selected index as it is on opening and answers with the index of the tapped
  // chip.
  const chooseFromAll = async () => {
    const chosen = await showBottomSheet<number>(
      <PickLeakCategoryChips titles={titles} selected={pager.selected} />,
    )
    // Compare with undefined, not for truth: the first category has the index 0, and a plain truth
    // test would ignore it. A sheet closed without a choice leaves the tab as it is.
    if (chosen !== undefined) pager.select(chosen)
  }

  // The strip's row pads itself by the lower inset, so the inset is set to 0px for the lists
  // above; otherwise they would leave that room a second time.
  return (
    <div className="flex h-full flex-col">
      <div className="flex min-h-0 flex-1 flex-col [--inset-bottom:0px]">
        <TabPages
          pager={pager}
          pages={categories.map(({ cid = 0 }, index) => <PickLeakList key={index} cid={cid} />)}
        />
      </div>
      <div className="flex shrink-0 bg-page pb-(--inset-bottom)">
        <TabStrip
          {...pager.stripProps}
          labels={titles.map((title, index) => <span key={index}>{title}</span>)}
          className="h-12 flex-1"
          tabClass="min-w-16 border-line border-r-[0.5px] px-3 text-muted last:border-r-0 aria-selected:bg-surface aria-selected:font-semibold aria-selected:text-main"
        />
        <button
          type="button"
          aria-label="全部分类"
          className="grid size-12 shrink-0 place-items-center bg-surface shadow-[-2px_0_6px_var(--shadow)] active:opacity-60"
          onClick={chooseFromAll}
        >
          <Icon name="list" />
        </button>
      </div>
    </div>
  )
}
