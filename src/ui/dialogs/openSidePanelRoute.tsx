import type { ReactNode } from 'react'
import { pushView } from '#/navigator/stack.ts'
import { Barrier } from './Barrier.tsx'
import { useDialogPanel } from './useDialogPanel.ts'

/** Opens a body that slides in from the left edge, clear of the system's bars, over the dimmed page. */
export function openSidePanelRoute<Answer>(body: ReactNode): Promise<Answer | undefined> {
  return pushView<Answer>(<SidePanel>{body}</SidePanel>, { seeThrough: true }).closed
}

function SidePanel({ children }: { children: ReactNode }) {
  return (
    <div className="flex h-full">
      <Barrier dismissible />
      <div
        {...useDialogPanel()}
        className="relative w-75 max-w-[85%] overflow-y-auto bg-surface pt-(--inset-top) pb-(--inset-bottom) outline-none transition duration-300 ease-(--ease-out-cubic) in-data-leaving:-translate-x-full in-data-leaving:duration-160 starting:-translate-x-full"
      >
        {children}
      </div>
    </div>
  )
}
