/*
 * Frames the choices of a preference with a title above and the answers below. Only the middle
 * scrolls, so the confirming button stays in reach. The caller keeps the choice and passes it in;
 * agreeing closes the sheet with its latest value.
 */
import type { ReactNode } from 'react'
import { useClose } from '#/navigator/useEntry.ts'
import { DialogAnswers } from '#/ui/dialogs/DialogAnswers.tsx'

interface PreferenceSheetProps {
  title: string
  subtitle: string
  confirmLabel: string
  /** What the sheet closes with when the user agrees. */
  choice: string
  children: ReactNode
}

export function PreferenceSheet({ title, subtitle, confirmLabel, choice, children }: PreferenceSheetProps) {
  const close = useClose()
  return (
    <div className="flex min-h-0 flex-col px-4 pt-5 pb-[calc(var(--inset-bottom)+16px)]">
      <h2 className="font-bold text-lg">{title}</h2>
      <p className="mt-1 text-muted">{subtitle}</p>
      <div className="mt-4 min-h-0 overflow-y-auto">{children}</div>
      <DialogAnswers yes={confirmLabel} onYes={() => close(choice)} />
    </div>
  )
}
