import { reaction } from 'mobx'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { type Coupon, couponService } from '#/services/mall/CouponService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

/** What the user has taken in this run. Once none is left, the server doesn't tell who has one. */
const takenIds = new Set<number>()
reaction(
  () => appGlobals.userChanges,
  () => takenIds.clear(),
)

/** Why the user can't take a coupon: none is left, or they have theirs. */
export function untakeableText({ id, totalCount, takeCount }: Coupon): string {
  const isOut = totalCount > 0 && takeCount >= totalCount
  return isOut && !takenIds.has(id) ? '已抢光' : '已领取'
}

/**
 * Returns true if the user has got the coupon. Guests log in first. `show` gets it as one that can't be taken again,
 * before the pages ask for newer data.
 */
export async function takeCoupon(coupon: Coupon, show?: (taken: Coupon) => void): Promise<boolean> {
  let isTaken = false
  await ensureLoggedIn(async () => {
    isTaken = (await askServer(() => couponService.takeCoupon(coupon.id), { refusal: '领取失败' })) === true
    if (isTaken) {
      takenIds.add(coupon.id)
      showToast('领取成功')
      show?.({ ...coupon, canTake: false })
    }
    // Also after a failure, since a request without a reply may have been done.
    userRefreshNotifier.notify()
  })
  return isTaken
}
