/*
 * Asks the user to accept the agreements and hands the answer to whoever opened the dialog.
 * Agreeing saves the consent first and then closes with true; declining closes with false and
 * saves nothing.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { useClose } from '#/navigator/useEntry.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { setPrivacyAgreed } from '#/store/privacyConsent.ts'
import { AgreementLinks } from '#/ui/dialogs/AgreementLinks.tsx'
import { Button } from '#/ui/form/Button.tsx'
import { Spinner } from '#/ui/Spinner.tsx'

/** The first question of a first start; closes with true or false. */
export const PrivacyConsentDialog = observer(function PrivacyConsentDialog() {
  const close = useClose()
  const [busy, setBusy] = useState(false)
  async function agreePrivacy() {
    // Locks both buttons while the consent is being saved, so that a second tap can neither save
    // it again nor close the dialog with false meanwhile.
    setBusy(true)
    // Awaited before closing, so that the caller goes on only once this has finished.
    await setPrivacyAgreed()
    close(true)
  }
  return (
    <>
      <h2 className="text-center text-lg font-semibold">温馨提示</h2>
      <p className="mt-3 mb-5 text-[15px] leading-relaxed">
        亲爱的用户，感谢您对[{appGlobals.config.appInfo.appName}]的信任！我们依据最新的监管政策更新了
        <AgreementLinks />
        <br />
        点击"同意"即代表您已阅读并同意上述内容！
      </p>
      <Button size="wide" disabled={busy} onClick={agreePrivacy}>
        {busy ? <Spinner size={20} colour="var(--on-main)" /> : '同意'}
      </Button>
      <Button size="wide" look="plain" disabled={busy} className="mt-[5px]" onClick={() => close(false)}>
        不同意
      </Button>
    </>
  )
})
