/*
 * Shows a paged list in a bottom sheet and closes the sheet with a description of the tapped item.
 * That description is what the caller who opened the sheet receives, as `sendPicked` in the input
 * bar does. The callers supply the loading, the look of a row and the description.
 */
import type { ReactNode } from 'react'
import { useClose } from '#/navigator/useEntry.ts'
import type { ListPage } from '#/net/PagedListController.ts'
import { Sheet } from '#/ui/dialogs/Sheet.tsx'
import { ListContent } from '#/ui/list/ListContent.tsx'
import { usePagedList } from '#/ui/list/usePagedList.ts'

/**
 * `Item` follows from `fetchPage`, which ties `rowBuilder` and `describe` to the same type.
 */
interface PickerSheetProps<Item> {
  title: string
  emptyText: string
  fetchPage: (page: number) => Promise<ListPage<Item>>
  rowBuilder: (item: Item) => ReactNode
  /** What is sent of the item: the sheet closes with it. */
  describe: (item: Item) => object
}

/** Lets the user choose something of theirs to show to the customer service. */
export function PickerSheet<Item>(props: PickerSheetProps<Item>) {
  const { title, emptyText, fetchPage, rowBuilder, describe } = props
  const close = useClose()
  const controller = usePagedList(fetchPage)
  return (
    <Sheet title={title}>
      <div className="min-h-50">
        <ListContent
          controller={controller}
          padding="12px 12px 4px"
          emptyText={emptyText}
          itemBuilder={(_, item) => (
            <button
              type="button"
              className="mb-2 block w-full rounded-[10px] bg-fill p-3 text-left active:opacity-60"
              onClick={() => close(describe(item))}
            >
              {rowBuilder(item)}
            </button>
          )}
        />
      </div>
    </Sheet>
  )
}
