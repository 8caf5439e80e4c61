/*
 * Shows one row of chips for the goods: the first coupon, and up to two other activities. The row
 * as a whole opens the coupon sheet if there are coupons, while each activity chip leads to a page
 * of its own. Coupons come from the part of the page state that concerns the user, activities from
 * the page state itself.
 */
import { observer } from 'mobx-react-lite'
import { couponRuleText } from '#/mall/coupons/couponTexts.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { activityTypes, type SpuActivity } from '#/services/mall/activities.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { tapProps } from '#/ui/TapArea.tsx'
import type { MallGoodsDetailPageState } from '../MallGoodsDetailPageState.ts'
import { showCouponSheet } from './CouponSheet.tsx'
import { SectionCard } from './SectionCard.tsx'

/**
 * Shared by the coupon, which is plain text, and the activities, which are buttons, so that they
 * look alike.
 */
const chip = 'max-w-full truncate rounded-sm bg-main/10 px-1.5 py-0.5 font-medium text-[11px] text-main'

/** Coupons that can be taken for the goods, and other activities that they are in. */
export const BuildPromotionRow = observer(function BuildPromotionRow({
  state,
}: {
  state: MallGoodsDetailPageState
}) {
  // Null until the coupons have loaded, which counts as none; the row can therefore appear with
  // activities alone and gain the coupon later.
  const coupons = state.forUser.coupons.value ?? []
  const { otherActivities } = state
  if (coupons.length + otherActivities.length === 0) return null
  // Without coupons tapProps gets null in place of a handler, and 领券 is left out as well. The key
  // of a chip joins type and id, since activities of two types may share an id.
  return (
    <SectionCard className="p-0">
      <div
        className="flex items-center gap-2 p-3.5"
        {...tapProps(coupons.length > 0 ? () => showCouponSheet(state.forUser) : null)}
      >
        <div className="flex min-w-0 flex-1 flex-wrap gap-1.5">
          {coupons[0] && <span className={chip}>[券]{couponRuleText(coupons[0])}</span>}
          {otherActivities.slice(0, 2).map((activity) => (
            <button
              key={`${activity.type}-${activity.id}`}
              type="button"
              className={`finger-sized active:opacity-60 ${chip}`}
              onClick={() => openActivity(state.id, activity)}
            >
              {activity.name}
            </button>
          ))}
        </div>
        {coupons.length > 0 && (
          <span className="flex shrink-0 items-center font-medium text-main text-xs">
            领券
            <Icon name="chevronRight" size={16} />
          </span>
        )}
      </div>
    </SectionCard>
  )
})

/** An activity that goods are in; one of a kind without a page opens nothing. */
function openActivity(spuId: number, { id: activityId, type }: SpuActivity) {
  // An id below 1 names no activity, so no page is opened for it.
  if (activityId < 1) return
  if (type === activityTypes.seckill) {
    // Opens the same goods page anew, this time with the activity and its type among the
    // arguments.
    void pushNamedRoute('/mallGoodsDetailPage', { id: spuId, activityId, type: 'seckill' })
  } else if (type === activityTypes.combination) {
    void pushNamedRoute('/mallGoodsDetailPage', { id: spuId, activityId, type: 'combination' })
  } else if (type === activityTypes.reward) {
    // This page is about the activity and not about one product, so the goods are not passed on.
    void pushNamedRoute('/mallRewardActivityPage', { activityId })
  }
}
