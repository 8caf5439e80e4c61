import { type ReactNode, useRef } from 'react'
import { pushView } from '#/navigator/stack.ts'
import { useClose } from '#/navigator/useEntry.ts'

interface DialogOptions {
  /** A tap beside the dialog closes it without an answer. */
  dismissible?: boolean
  width?: number
}

/**
 * Opens a body in the middle of the screen and waits for the answer with which the body closes its
 * own entry (`useClose`). The back key and, where allowed, a tap outside close it without one.
 */
export function showAppDialog<Answer>(
  body: ReactNode,
  options: DialogOptions = {},
): Promise<Answer | undefined> {
  return pushView<Answer>(<DialogFrame {...options}>{body}</DialogFrame>, { seeThrough: true }).closed
}

/** Opens a body that rises from the bottom edge. */
export function showBottomSheet<Answer>(body: ReactNode): Promise<Answer | undefined> {
  return pushView<Answer>(<SheetFrame>{body}</SheetFrame>, { seeThrough: true }).closed
}

function DialogFrame({
  dismissible = false,
  width = 311,
  children,
}: DialogOptions & { children: ReactNode }) {
  return (
    <Barrier dismissible={dismissible} className="flex items-center justify-center p-5">
      <div
        role="dialog"
        aria-modal="true"
        className="max-h-full w-full overflow-y-auto rounded-2xl bg-surface p-5 shadow-xl animate-[dialog-scale-in_300ms_var(--ease-out-cubic)]"
        style={{ maxWidth: width }}
      >
        {children}
      </div>
    </Barrier>
  )
}

function SheetFrame({ children }: { children: ReactNode }) {
  return (
    <Barrier dismissible className="flex flex-col justify-end">
      <div role="dialog" aria-modal="true" className="animate-[sheet-in_250ms_var(--ease-out-cubic)]">
        {children}
      </div>
    </Barrier>
  )
}

function Barrier(props: { dismissible: boolean; className: string; children: ReactNode }) {
  const close = useClose()
  const barrier = useRef<HTMLDivElement>(null)
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the back key does the same as a tap beside the dialog
    // biome-ignore lint/a11y/useKeyWithClickEvents: as above
    <div
      ref={barrier}
      className={`h-full bg-black/54 animate-[barrier-in_200ms_ease-out] ${props.className}`}
      onClick={(event) => {
        if (props.dismissible && event.target === barrier.current) close()
      }}
    >
      {props.children}
    </div>
  )
}
