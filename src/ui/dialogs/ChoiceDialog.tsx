import type { ReactNode } from 'react'
import { useClose } from '#/navigator/useEntry.ts'
import { Icon } from '../icons/Icon.tsx'
import { DialogAnswers } from './DialogAnswers.tsx'
import { showAppDialog } from './showAppDialog.tsx'

/** Shows a body that closes itself with a number. Closed in any other way the answer is -1. */
export async function showCustomDialog(body: ReactNode): Promise<number> {
  const answer = await showAppDialog(body)
  return Number.isInteger(answer) ? (answer as number) : -1
}

interface Choice {
  title?: string
  message: string
  /** The quiet button on the left: 0. */
  firstChoice: string
  /** The emphasised button on the right: 1. */
  secondChoice: string
  /** The text under the buttons: 2. */
  thirdAction?: string
}

/** A question with two answers and, where needed, a third one below them. */
export function ChoiceDialog({ title, message, firstChoice, secondChoice, thirdAction }: Choice) {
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
      <DialogAnswers no={firstChoice} onNo={() => close(0)} yes={secondChoice} onYes={() => close(1)} />
      {thirdAction && (
        <button
          type="button"
          className="-mx-2 mt-2 -mb-2 inline-flex items-center p-2 text-sm text-muted active:opacity-60"
          onClick={() => close(2)}
        >
          {thirdAction}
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
