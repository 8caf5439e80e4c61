/*
 * Builds a page component from the description of a ranking. The description is split once,
 * outside the component: the texts go to the header, the fetchers to the loading parts, and the
 * rest travels down as `look`. The page loads the categories and hands those it found to
 * `RankingCategories`, together with `fetchGoods`.
 */
import type { GoodsPage } from '#/services/platforms/goodsPages.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { BackArrow } from '#/ui/page/BackArrow.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { mixColours } from '#/ui/style/mixColours.ts'
import { RankingCategories } from './RankingCategories.tsx'
import type { RankingLook } from './RankingLook.ts'

/**
 * `Category` ties the two fetchers together: what `fetchCategories` yields is what `fetchGoods`
 * receives.
 */
interface Ranking<Category> extends RankingLook {
  title: string
  subtitle: string
  fetchCategories: () => Promise<Category[]>
  fetchGoods: (page: number, category: Category) => Promise<GoodsPage>
}

/**
 * The colour reaches that of the page at 250px and stays so below.
 */
const background = `linear-gradient(var(--main), ${mixColours('var(--main)', 80, 'var(--page)')} 150px, var(--page) 250px)`

/** Makes the page of a ranking: what sells best, by category. */
export function rankingPage<Category extends { title: string }>(ranking: Ranking<Category>) {
  // `look` keeps `titleOf`, `podiumLineOf` and `pictureSize`. It is made once per ranking, so
  // redraws pass on the same object.
  const { title, subtitle, fetchCategories, fetchGoods, ...look } = ranking
  // Each call of `rankingPage` returns a new component, so call it at module level: made during a
  // render, it would be mounted afresh each time.
  return function RankingPage({ args }: { args: { showArrowBack?: boolean } }) {
    const categories = useLoadedValue(fetchCategories)
    return (
      <PageFrame
        topBar={<RankingHeader title={title} subtitle={subtitle} showBack={args.showArrowBack === true} />}
        backgroundColor={background}
        statusBarIconBrightness="light"
      >
        <DataListView
          controller={categories}
          loadingCentred
          emptyText="暂无榜单数据"
          contentBuilder={(found) => (
            <RankingCategories categories={found} fetchGoods={fetchGoods} look={look} />
          )}
        />
      </PageFrame>
    )
  }
}

interface RankingHeaderProps {
  title: string
  subtitle: string
  showBack: boolean
}

/**
 * `RankingPage` asks for the arrow only when `showArrowBack` is exactly true; a missing argument
 * leaves it out.
 */
function RankingHeader({ title, subtitle, showBack }: RankingHeaderProps) {
  return (
    <header className="relative shrink-0 pt-[calc(var(--inset-top)+10px)] pb-2 text-center text-on-main">
      {showBack && (
        <div className="absolute left-1 -mt-2 h-10">
          <BackArrow />
        </div>
      )}
      <h1 className="font-semibold text-xl leading-6">{title}</h1>
      <p className="mt-1 text-xs opacity-70">{subtitle}</p>
    </header>
  )
}
