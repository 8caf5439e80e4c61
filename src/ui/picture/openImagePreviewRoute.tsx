import { observable } from 'mobx'
import type { ReactNode } from 'react'
import { pushView } from '#/navigator/stack.ts'

const openPreviews = observable.box(0)

/** Whether a full-screen picture view is open; the top bar under it shows a cross then. */
export function imagePreviewOpen(): boolean {
  return openPreviews.get() > 0
}

/** Opens a full-screen picture view, such as `PhotoViewerPage`, over the present page. */
export async function openImagePreviewRoute(view: ReactNode) {
  // An open keyboard would cover the picture.
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur()
  openPreviews.set(openPreviews.get() + 1)
  await pushView(view, { seeThrough: true }).closed
  await new Promise((resolve) => setTimeout(resolve, 500))
  openPreviews.set(openPreviews.get() - 1)
}
