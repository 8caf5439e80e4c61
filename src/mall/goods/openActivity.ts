import { pushNamedRoute } from '#/navigator/stack.ts'
import { activityTypes, type SpuActivity } from '#/services/mall/activities.ts'

/** An activity that goods are in; one of a kind without a page opens nothing. */
export function openActivity(spuId: number, { id: activityId, type }: SpuActivity) {
  if (activityId < 1) return
  if (type === activityTypes.seckill) {
    void pushNamedRoute('/mallGoodsDetailPage', { id: spuId, activityId, type: 'seckill' })
  } else if (type === activityTypes.combination) {
    void pushNamedRoute('/mallGoodsDetailPage', { id: spuId, activityId, type: 'combination' })
  } else if (type === activityTypes.reward) {
    void pushNamedRoute('/mallRewardActivityPage', { activityId })
  }
}
