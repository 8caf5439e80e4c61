import { useClose } from '#/navigator/useEntry.ts'
import { AgreementLinks } from './AgreementLinks.tsx'
import { DialogAnswers } from './DialogAnswers.tsx'

/** Asks to agree to the user agreement and the privacy policy; closes with true once the user does. */
export function AgreementConsentDialog() {
  const close = useClose()
  return (
    <>
      <h2 className="text-center text-lg font-semibold">用户服务协议和隐私政策</h2>
      <p className="mt-3 mb-5 text-[15px] leading-relaxed">
        请阅读并同意
        <AgreementLinks />
      </p>
      <DialogAnswers no="不同意" yes="同意" onYes={() => close(true)} />
    </>
  )
}
