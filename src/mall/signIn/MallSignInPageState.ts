/*
 * Carries out the daily sign-in: login first, then the request, then a count made on the phone,
 * and last a reload that lets the server's figures replace it.
 */
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { memberSignService } from '#/services/mall/MemberSignService.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

export class MallSignInPageState {
  readonly config = new LoadedValue(memberSignService.fetchMemberSignConfig)
  readonly records = new LoadedValue(async () => (await memberSignService.fetchMemberSignPage()).items)

  /** The page opens, or is seen on another day. */
  start() {
    const { value } = this.config
    // The mark may date from yesterday and would make `signInToday` refuse. Clearing it before the
    // reload lets the user sign in at once, while the other figures stay.
    if (value) this.config.value = { ...value, hasSigned: false }
    void this.config.refresh()
    void this.records.refresh()
  }

  async signInToday() {
    // Goes by what is known so far. Until the configuration has loaded, the request is sent and
    // the server decides.
    if (this.config.value?.hasSigned) return showToast('今日已签到')
    await ensureLoggedIn(async () => {
      const isSigned = await askServer(memberSignService.createMemberSign, {
        text: '签到中...',
        refusal: '签到失败',
      })
      if (isSigned) this.countToday()
      // The user may have signed in on another phone, or missed a day, or the reply was lost.
      void this.config.refresh()
      void this.records.reloadAfter(isSigned)
      userRefreshNotifier.notify()
    })
  }

  private countToday() {
    const { value } = this.config
    // The check keeps a day from counting twice: 4 days become 5, but a value already marked as
    // signed stays as it is.
    if (value && !value.hasSigned)
      this.config.settle({ ...value, hasSigned: true, totalDay: value.totalDay + 1 })
    showToast('签到成功')
  }
}
