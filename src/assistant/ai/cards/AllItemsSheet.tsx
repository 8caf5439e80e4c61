/*
 * Splits a sheet of fixed height into a head that stays in place and a body that takes the
 * remaining height and scrolls whatever `children` it is given.
 */
import type { ReactNode } from 'react'
import { SheetHead } from '#/ui/dialogs/SheetHead.tsx'

/** All that a card has only begun to tell. */
export function AllItemsSheet({ title, children }: { title: string; children: ReactNode }) {
  return (
    <div className="flex h-[75vh] min-h-0 flex-col rounded-t-2xl bg-page">
      <SheetHead title={title} />
      <div
        data-scroller
        className="min-h-0 flex-1 overflow-y-auto overscroll-contain p-3 pb-[calc(var(--inset-bottom)+12px)]"
      >
        {children}
      </div>
    </div>
  )
}
