import { useClose } from '#/navigator/useEntry.ts'
import { AgreementLinks } from './AgreementLinks.tsx'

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
        <button
          type="button"
          className="min-h-12 flex-1 rounded-full border border-line text-sm"
          onClick={() => close(false)}
        >
          不同意
        </button>
        <button
          type="button"
          className="min-h-12 flex-1 rounded-full bg-main text-base font-semibold text-on-main"
          onClick={() => close(true)}
        >
          同意
        </button>
      </div>
    </>
  )
}
