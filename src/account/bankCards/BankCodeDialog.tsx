import type { ReactNode } from 'react'
import { useClose } from '#/navigator/useEntry.ts'
import { askServer } from '#/ui/askServer.ts'
import { CloseButton } from '#/ui/dialogs/CloseButton.tsx'
import { BuildSmsCodeField } from '#/ui/form/BuildSmsCodeField.tsx'

interface BankCodeDialogProps {
  confirm: (code: string) => Promise<void>
  /** Shown when the server refuses the code without a message. */
  refusal: string
  /** What the code is for, and where it has gone. */
  children: ReactNode
}

/** Asks for the code that a bank has sent, and closes with true once that is right. */
export function BankCodeDialog({ confirm, refusal, children }: BankCodeDialogProps) {
  const close = useClose()

  async function submitSmsCode(code: string, emptyField: () => void) {
    if (await askServer(() => confirm(code), { refusal })) close(true)
    else emptyField()
  }

  return (
    <div className="py-2.5">
      <div className="flex items-center justify-between">
        <h2 className="text-lg">请输入验证码</h2>
        <CloseButton />
      </div>
      {children}
      <BuildSmsCodeField length={6} onComplete={submitSmsCode} />
    </div>
  )
}
