/*
 * Shows where a code was sent, takes its six digits and has the caller's `confirm` check them with
 * the server. The opener learns the outcome from the closing value: true after a right code,
 * nothing when the user closes the dialog.
 */
import { useClose } from '#/navigator/useEntry.ts'
import { askServer } from '#/ui/askServer.ts'
import { BuildSmsCodeField } from '#/ui/form/BuildSmsCodeField.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'

interface BankCardSmsDialogProps {
  /** Where the code has gone. */
  phone: string
  confirm: (code: string) => Promise<void>
}

/** Asks for the code of the bank, and closes with true once that is right. */
export function BankCardSmsDialog({ phone, confirm }: BankCardSmsDialogProps) {
  const close = useClose()

  async function submitSmsCode(code: string) {
    // `confirm` returns no verdict of its own; the result of `askServer` decides. After a refusal
    // the dialog stays open for another try.
    if (await askServer(() => confirm(code), { refusal: '验证码不正确' })) close(true)
  }

  return (
    <div className="py-2.5">
      <div className="flex items-center justify-between">
        <h2 className="text-lg">请输入验证码</h2>
        <button type="button" aria-label="关闭" className="finger-sized" onClick={() => close()}>
          <Icon name="close" size={20} colour="var(--muted)" />
        </button>
      </div>
      <p className="mt-2.5 mb-7.5">
        <span className="text-muted">已发送验证码至</span> {phone}
      </p>
      <BuildSmsCodeField length={6} onComplete={submitSmsCode} />
    </div>
  )
}
