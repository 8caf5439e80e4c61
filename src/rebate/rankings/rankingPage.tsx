import type { GoodsPage } from '#/services/platforms/goodsPages.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { RankingCategories } from './RankingCategories.tsx'
import { RankingHeader } from './RankingHeader.tsx'
import type { RankingLook } from './RankingLook.ts'

interface Ranking<Category> extends RankingLook {
  title: string
  subtitle: string
  fetchCategories: () => Promise<Category[]>
  fetchGoods: (page: number, category: Category) => Promise<GoodsPage>
}

const background =
  'linear-gradient(var(--main), color-mix(in srgb, var(--main) 80%, var(--page)) 150px, var(--page) 250px)'

/** Makes the page of a ranking: what sells best, by category. */
export function rankingPage<Category extends { title: string }>(ranking: Ranking<Category>) {
  const { title, subtitle, fetchCategories, fetchGoods, ...look } = ranking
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
