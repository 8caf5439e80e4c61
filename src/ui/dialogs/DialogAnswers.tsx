import { useClose } from '#/navigator/useEntry.ts'
import { Button } from '#/ui/form/Button.tsx'

interface DialogAnswersProps {
  /** On the left; a tap closes the dialog without an answer, unless it does something else. */
  no?: string
  onNo?: () => void
  /** What the dialog suggests. */
  yes?: string
  onYes: () => void
  /** Yes spends, orders, or can't be taken back. */
  spends?: boolean
}

/** The two answers at the end of a dialog. */
export function DialogAnswers({ no = '取消', onNo, yes = '确定', onYes, spends }: DialogAnswersProps) {
  const close = useClose()
  return (
    <div className="mt-5 flex w-full shrink-0 gap-3">
      <Button size="wide" look="outlined" onClick={onNo ?? (() => close())}>
        {no}
      </Button>
      <Button size="wide" data-spends={spends || undefined} onClick={onYes}>
        {yes}
      </Button>
    </div>
  )
}
