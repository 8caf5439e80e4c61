/*
 * Opens a dialog as a view of its own on the navigation stack, so the page beneath keeps its
 * place. The caller supplies the title and the content; the dialog brings the panel and the button
 * that closes it.
 */
import type { ReactNode } from 'react'
import { pushView } from '#/navigator/stack.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { Barrier } from '#/ui/dialogs/Barrier.tsx'
import { useDialogPanel } from '#/ui/dialogs/useDialogPanel.ts'
import { RoundButton } from '#/ui/icons/RoundButton.tsx'

/** Lays the rules of a campaign over its page until the user closes them. */
export function showRules(title: string, rules: ReactNode) {
  pushView(<RulesDialog title={title}>{rules}</RulesDialog>, { seeThrough: true })
}

function RulesDialog({ title, children }: { title: string; children: ReactNode }) {
  const close = useClose()
  // The barrier ignores taps, which leaves the round button to close the dialog. `min-h-0` lets
  // the panel shrink and scroll when the rules are long, so the button stays on the screen. The
  // space above is 12vh but at most 100px: 84px on a screen 700px high, 100px on one of 900px.
  return (
    <div className="relative flex h-full flex-col items-center gap-4 px-4 pt-[calc(var(--inset-top)+min(100px,12vh))] pb-[calc(var(--inset-bottom)+24px)]">
      <Barrier dismissible={false} />
      <div
        {...useDialogPanel()}
        className="relative min-h-0 space-y-4 overflow-y-auto rounded-2xl bg-surface p-5 leading-relaxed outline-none transition-opacity duration-200 starting:opacity-0"
      >
        <h2 className="mb-6 text-center font-bold text-base">{title}</h2>
        {children}
      </div>
      <RoundButton icon="close" label="关闭" className="relative size-12 shrink-0" onTap={() => close()} />
    </div>
  )
}
