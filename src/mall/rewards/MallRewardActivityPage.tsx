/*
 * Shows the goods of one reward activity in two columns, with its discount rules above them. One
 * paged list in the page state drives everything: loading its first page also fetches the
 * activity, so a pull from the top renews both. Title, rules and empty text read the activity as
 * it arrives, which is why both components are observers.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { MallGoodsCard } from '../list/MallGoodsCard.tsx'
import { MallRewardActivityPageState } from './MallRewardActivityPageState.ts'

export const MallRewardActivityPage = observer(function MallRewardActivityPage(props: {
  args: ArgumentsOf<'/mallRewardActivityPage'>
}) {
  const { activityId } = props.args
  const state = usePageState(() => new MallRewardActivityPageState(activityId))
  return (
    <PageFrame topBar={<BuildAppBar title={state.activity?.name || '活动'} />}>
      <PullRefreshWrapper onRefresh={() => state.goods.refreshFromTop()}>
        <Rules state={state} />
        <RefreshList
          controller={state.goods}
          columns={2}
          spacing={10}
          padding="10px 10px 0"
          emptyText={state.activity ? '暂无活动商品' : '活动不存在或已结束'}
          itemBuilder={(_, spu) => (
            <MallGoodsCard spu={spu} price={state.prices.of(spu)} isInColumns activityId={activityId} />
          )}
        />
      </PullRefreshWrapper>
    </PageFrame>
  )
})

/** What the activity takes off. The rules stay on top while the goods scroll. */
const Rules = observer(function Rules({ state }: { state: MallRewardActivityPageState }) {
  const { activity, goods } = state
  // Covers an activity that has not come, one that was not found and one without rules. The status
  // check also holds the rules back until the goods are ready, so they don't stand above a list
  // that is in another state.
  if (!activity?.rules.length || goods.status !== 'ready') return null
  return (
    <div className="sticky top-0 z-10 bg-(--glow) px-4 py-3 text-[13px] leading-[18px]">
      <p className="mb-1.5 font-semibold text-main">满减：</p>
      <ul>
        {activity.rules.map(({ description }, index) => (
          <li key={index}>{description}</li>
        ))}
      </ul>
    </div>
  )
})
