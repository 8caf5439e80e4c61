import { BuildSmsCodeField } from './BuildSmsCodeField.tsx'
import { groupPhoneNumber } from './phoneNumber.ts'

interface SmsCodeFormProps {
  /** The number that the code has been sent to. */
  mobile: string
  onComplete: (code: string) => void
}

/** Asks for the code of a text message: the body of a page. */
export function BuildSmsCodeForm({ mobile, onComplete }: SmsCodeFormProps) {
  return (
    <div className="h-full overflow-y-auto px-4 py-[30px]">
      <h1 className="text-3xl">请输入验证码</h1>
      <p className="mt-2.5 mb-[30px] text-lg">
        <span className="text-muted">已发送验证码至</span> {groupPhoneNumber(mobile)}
      </p>
      <BuildSmsCodeField length={4} onComplete={onComplete} />
    </div>
  )
}
