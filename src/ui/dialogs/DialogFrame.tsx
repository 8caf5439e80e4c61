import type { ReactNode } from 'react'
import { Barrier } from './Barrier.tsx'
import { useDialogPanel } from './useDialogPanel.ts'

export interface DialogOptions {
  /** A tap beside the dialog closes it without an answer. */
  dismissible?: boolean
  width?: number
}

/** A card in the middle of the screen. A body that wants to reach its edges takes the padding back. */
export function DialogFrame(props: DialogOptions & { children: ReactNode }) {
  const { dismissible = false, width = 350 } = props
  return (
    <div className="flex h-full items-center justify-center px-3 pt-[calc(var(--inset-top)+12px)] pb-[calc(var(--inset-bottom)+12px)]">
      <Barrier dismissible={dismissible} />
      <div
        {...useDialogPanel()}
        className="relative max-h-full w-full overflow-y-auto rounded-2xl bg-surface p-5 shadow-xl outline-none transition duration-300 ease-(--ease-out-cubic) in-data-leaving:scale-95 in-data-leaving:duration-160 starting:scale-80 starting:opacity-0"
        style={{ maxWidth: width }}
      >
        {props.children}
      </div>
    </div>
  )
}
