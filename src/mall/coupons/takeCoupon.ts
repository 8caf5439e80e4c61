import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { type Coupon, couponService } from '#/services/mall/CouponService.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

/** Returns the coupon as one that can't be taken again, or undefined if the user has not got it. Guests log in first. */
export async function takeCoupon(coupon: Coupon): Promise<Coupon | undefined> {
  let isTaken = false
  await ensureLoggedIn(async () => {
    isTaken = (await askServer(() => couponService.takeCoupon(coupon.id), { refusal: '领取失败' })) === true
    if (isTaken) showToast('领取成功')
    // Also after a failure, since a request without a reply may have been done.
    userRefreshNotifier.notify()
  })
  return isTaken ? { ...coupon, canTake: false } : undefined
}
