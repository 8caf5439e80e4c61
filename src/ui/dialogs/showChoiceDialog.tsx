import { useClose } from '#/navigator/useEntry.ts'
import { Icon } from '../icons/Icon.tsx'
import { DialogAnswers } from './DialogAnswers.tsx'
import { showAppDialog } from './showAppDialog.tsx'

interface Question {
  title?: string
  message: string
  /** The quiet button on the left, the emphasised one on the right, and a text under both. */
  choices: [quiet: string, emphasised: string, under?: string]
}

/** A question with two answers and, where needed, a third way out. Answers the place of the choice, if one was made. */
export function showChoiceDialog(question: Question): Promise<number | undefined> {
  return showAppDialog<number>(<ChoiceDialog {...question} />)
}

function ChoiceDialog({ title, message, choices: [quiet, emphasised, under] }: Question) {
  const close = useClose()
  return (
    <div className="text-center">
      {title && (
        <h2 className="mb-2 flex items-center justify-center gap-2 text-lg font-semibold">
          <Diamond />
          {title}
          <Diamond />
        </h2>
      )}
      <p className="text-balance text-[15px] leading-[1.4]">{message}</p>
      <DialogAnswers no={quiet} onNo={() => close(0)} yes={emphasised} onYes={() => close(1)} />
      {under && (
        <button
          type="button"
          className="-mx-2 mt-2 -mb-2 inline-flex items-center p-2 text-sm text-muted active:opacity-60"
          onClick={() => close(2)}
        >
          {under}
          <Icon name="chevronRight" size={18} />
        </button>
      )}
    </div>
  )
}

function Diamond() {
  return (
    <span aria-hidden="true" className="text-[10px] text-main">
      ◆
    </span>
  )
}
