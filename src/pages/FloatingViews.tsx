/*
 * Draws the floating button and the popover where the layout has them, each in a boundary of its
 * own, so that a failure of one takes neither the other nor the page with it.
 */
import { ComponentBoundary } from './ComponentBoundary.tsx'
import { DiyFloatingActionButton } from './DiyFloatingActionButton.tsx'
import { DiyPopover, type PopoverProperty } from './media/DiyPopover.tsx'
import type { PageLayout } from './pageLayout.ts'

/** What the operator lets float over a page. */
export function FloatingViews({ floatingButton, popover }: PageLayout) {
  return (
    <>
      {floatingButton && (
        <ComponentBoundary>
          <DiyFloatingActionButton property={floatingButton} />
        </ComponentBoundary>
      )}
      {popover && (
        <ComponentBoundary>
          <DiyPopover property={popover as PopoverProperty} />
        </ComponentBoundary>
      )}
    </>
  )
}
