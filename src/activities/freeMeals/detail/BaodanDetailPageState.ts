import * as v from 'valibot'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { findOrNull, RequestFailure } from '#/net/RequestFailure.ts'
import {
  baodanService,
  type FreeMealActivity,
  type FreeMealShop,
  type FreeMealSignup,
  freeMealActivity,
  freeMealShop,
  signupStatus,
} from '#/services/activities/BaodanService.ts'
import { readSavedLocation } from '#/services/location.ts'
import { getAccessToken } from '#/store/session.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'
import { hasPlaces } from '../list/visibleFreeMealShops.ts'
import { showFailure } from '../showFailure.ts'
import { showGrabOrderSignupDialog } from './showGrabOrderSignupDialog.tsx'

type Signup = Pick<FreeMealSignup, 'status' | 'userEventId' | 'mobile' | 'expireTime'>

export class BaodanDetailPageState {
  readonly shop: FreeMealShop
  readonly activity: FreeMealActivity
  /** Where the user stands; null when they have not signed up. */
  readonly signup = new LoadedValue<Signup | null>(() => this.loadBaodanRecordStatus())
  readonly #meituanPvId: string

  constructor(args: ArgumentsOf<'/baodanDetailPage'>) {
    this.shop = v.parse(freeMealShop, args.poi ?? args)
    const { planActivityInfoList: all } = this.shop
    this.activity = v.parse(freeMealActivity, args.activity ?? all.find(hasPlaces) ?? all[0] ?? {})
    this.#meituanPvId = args.meituanPvId
  }

  async start() {
    if (await getAccessToken()) void this.signup.refresh()
  }

  /** Opens the order of a user who has signed up already; all others sign up first. */
  async proceed() {
    if (this.signup.value?.status === signupStatus.open) await this.openSignup(this.signup.value)
    else await ensureLoggedIn(() => this.grabBaodanOrder())
  }

  private async grabBaodanOrder() {
    if (this.signup.value === undefined) {
      // Without a reply the user can still sign up: the server refuses a second time.
      const hasEnded = (await askServer(() => this.signup.refresh())) !== undefined
      if (!hasEnded || isStanding(this.signup.value)) return
    }
    const mobile = await showGrabOrderSignupDialog()
    if (!mobile) return
    const signup = await askServer(() => this.applyBaodan(mobile), {
      refusal: '抢单失败',
      showFailure: showFailure('抢单失败，请重试'),
    })
    if (!signup) return
    this.signup.settle(signup)
    showToast('抢单成功')
    await this.openSignup(signup)
  }

  private async applyBaodan(mobile: string): Promise<Signup> {
    // Without an answer the sign-up itself shows whether the number may take part.
    const isBarred = await baodanService.checkBaodanBlacklist(mobile).catch(() => false)
    if (isBarred) throw new RequestFailure('该手机号已被限制，无法抢单')
    const { name, picture, actionUrl } = this.shop
    const { poiEventId, planActivityType, userMaxCommission, userRatio } = this.activity
    const { latitude = '', longitude = '' } = (await readSavedLocation()) ?? {}
    try {
      const userEventId = await baodanService.applyBaodan({
        mobile,
        poiEventId,
        planActivityType,
        userMaxCommission,
        userRatio,
        meituanPvId: this.#meituanPvId,
        lat: String(latitude),
        lng: String(longitude),
        poiName: name,
        poiPicture: picture,
        actionUrl: actionUrl && JSON.stringify(actionUrl),
      })
      if (userEventId) return { status: signupStatus.open, userEventId, mobile }
      throw new RequestFailure()
    } catch (error) {
      // Without a reply that names the sign-up, it may stand all the same; so may an earlier one, as the server refuses a
      // second. Whose meal is ordered already does not get there again.
      const isKnown = await this.signup.reloadAfter(true)
      if (isKnown && this.signup.value?.status === signupStatus.open) return this.signup.value
      throw error
    }
  }

  private async loadBaodanRecordStatus() {
    const { poiEventId } = this.activity
    return poiEventId ? findOrNull(baodanService.checkBaodanRecord(poiEventId)) : null
  }

  private async openSignup({ userEventId, mobile, expireTime }: Signup) {
    const { planActivityType, userMaxCommission, userRatio } = this.activity
    const isCancelled = await pushNamedRoute('/baodanSuccessPage', {
      userEventId,
      mobile,
      expireTime,
      planActivityType,
      userMaxCommission,
      userRatio,
      poiName: this.shop.name,
      poiPicture: this.shop.picture,
    })
    if (isCancelled) this.signup.settle(null)
    else await this.start()
  }
}

/** Neither cancelled nor missing. */
function isStanding(signup: Signup | null | undefined): signup is Signup {
  const { open, ordered, done } = signupStatus
  return [open, ordered, done].some((status) => status === signup?.status)
}
