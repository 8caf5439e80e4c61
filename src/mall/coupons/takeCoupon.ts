import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { type Coupon, couponService } from '#/services/mall/CouponService.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

/** Answers whether the user has the coupon now. A guest is led to the login. */
export async function takeCoupon({ id }: Coupon): Promise<boolean> {
  let isTaken = false
  await ensureLoggedIn(async () => {
    isTaken = (await askServer(() => couponService.takeCoupon(id), { refusal: '领取失败' })) === true
    if (isTaken) showToast('领取成功')
    // Also after a failure: a request whose reply got lost has been done all the same.
    userRefreshNotifier.notify()
  })
  return isTaken
}
