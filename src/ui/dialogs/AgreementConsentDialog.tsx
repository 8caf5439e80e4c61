import { useClose } from '#/navigator/useEntry.ts'
import { AgreementLinks } from './AgreementLinks.tsx'
import { DialogButton } from './DialogButton.tsx'

/** Asks to agree to the user agreement and the privacy policy; closes with true or false. */
export function AgreementConsentDialog() {
  const close = useClose()
  return (
    <>
      <h2 className="text-center text-lg font-semibold">用户服务协议和隐私政策</h2>
      <p className="mt-3 mb-5 text-[15px] leading-relaxed">
        请阅读并同意
        <AgreementLinks />
      </p>
      <div className="flex gap-[5px]">
        <DialogButton look="outlined" className="text-sm" onClick={() => close(false)}>
          不同意
        </DialogButton>
        <DialogButton look="filled" onClick={() => close(true)}>
          同意
        </DialogButton>
      </div>
    </>
  )
}
