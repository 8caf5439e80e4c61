import type { ReactNode } from 'react'
import { pushView } from '#/navigator/stack.ts'
import { DialogFrame, type DialogOptions } from './DialogFrame.tsx'
import { SheetFrame } from './SheetFrame.tsx'

/**
 * Opens a body in the middle of the screen and waits for the answer with which the body closes its
 * own entry (`useClose`). The back key and, where allowed, a tap outside close it without one.
 */
export function showAppDialog<Answer>(body: ReactNode, options?: DialogOptions): Promise<Answer | undefined> {
  return open<Answer>(<DialogFrame {...options}>{body}</DialogFrame>)
}

/** A dialog that nothing gets past: neither the back key nor whatever opens later. */
export function showLastingDialog(body: ReactNode, options?: Omit<DialogOptions, 'dismissible'>) {
  pushView(<DialogFrame {...options}>{body}</DialogFrame>, { seeThrough: true, staysOnTop: true })
}

/** Opens a body that rises from the bottom edge and can be dragged away. `Sheet` gives it a title. */
export function showBottomSheet<Answer>(body: ReactNode): Promise<Answer | undefined> {
  return open<Answer>(<SheetFrame>{body}</SheetFrame>)
}

function open<Answer>(view: ReactNode): Promise<Answer | undefined> {
  return pushView<Answer>(view, { seeThrough: true }).closed
}
