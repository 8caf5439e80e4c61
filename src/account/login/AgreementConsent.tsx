import { makeAutoObservable } from 'mobx'
import { AgreementConsentDialog } from '#/ui/dialogs/AgreementConsentDialog.tsx'
import { showAppDialog } from '#/ui/dialogs/showAppDialog.tsx'

/** Nobody is logged in before they have agreed to the agreements. It holds for one page. */
export class AgreementConsent {
  agreed = false

  constructor() {
    makeAutoObservable(this)
  }

  toggle() {
    this.agreed = !this.agreed
  }

  /** Asks whoever has not ticked the box yet. */
  async ask(): Promise<boolean> {
    this.agreed ||= (await showAppDialog<boolean>(<AgreementConsentDialog />)) === true
    return this.agreed
  }
}
