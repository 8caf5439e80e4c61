/*
 * Shows the user's points in a card and below it a two-column list of goods that cost points. The
 * page state holds both, and a refresh of the list goes through the state, so that the points are
 * loaded again along with the goods. The card stands outside the list and keeps its place while
 * the goods scroll.
 */
import { PointsCount } from '#/activities/points/PointsCount.tsx'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { BalanceCard } from '../wallet/BalanceCard.tsx'
import { BalanceFigure } from '../wallet/BalanceFigure.tsx'
import { MallPointProductListPageState } from './MallPointProductListPageState.ts'
import { PointGoodsCard } from './PointGoodsCard.tsx'

/** Goods of the mall that are had for points. */
export function MallPointProductListPage() {
  const state = usePageState((closed) => new MallPointProductListPageState(closed))
  // This component is no observer: it hands the points and the goods on as objects and reads no
  // changing value itself. The min-h-0 around the list lets that flex child become smaller than
  // its content; without it the child could grow with the goods beyond the page.
  return (
    <PageFrame topBar={<BuildAppBar title="积分商城" />}>
      <div className="flex h-full flex-col">
        <BalanceCard colours="from-[#ff6b3f] to-[#ff3d3d] text-white">
          <BalanceFigure label="我的积分" fontSize={28}>
            <PointsCount points={state.points} />
          </BalanceFigure>
          <button
            type="button"
            className="finger-sized mr-4 ml-auto self-center rounded-full bg-white/25 px-3 py-1.5 text-xs active:opacity-60"
            onClick={() => pushNamedRoute('/mallPointPage', {})}
          >
            积分明细
          </button>
        </BalanceCard>
        <div className="min-h-0 flex-1">
          <RefreshList
            controller={state.goods}
            onRefresh={() => state.refresh()}
            columns={2}
            spacing={10}
            padding="0 12px"
            emptyText="暂无积分商品"
            itemBuilder={(_, goods) => <PointGoodsCard goods={goods} />}
          />
        </div>
      </div>
    </PageFrame>
  )
}
