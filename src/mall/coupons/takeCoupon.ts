import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { type Coupon, couponService } from '#/services/mall/CouponService.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

/**
 * Returns true if the user has got the coupon. Guests log in first. `show` gets it as one that can't be taken again,
 * before the pages ask for newer data.
 */
export async function takeCoupon(coupon: Coupon, show?: (taken: Coupon) => void): Promise<boolean> {
  let isTaken = false
  await ensureLoggedIn(async () => {
    isTaken = (await askServer(() => couponService.takeCoupon(coupon.id), { refusal: '领取失败' })) === true
    if (isTaken) {
      showToast('领取成功')
      show?.({ ...coupon, canTake: false })
    }
    // Also after a failure, since a request without a reply may have been done.
    userRefreshNotifier.notify()
  })
  return isTaken
}
