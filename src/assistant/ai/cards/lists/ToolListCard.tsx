import type { ReactNode } from 'react'
import { Sheet } from '#/ui/dialogs/Sheet.tsx'
import { showBottomSheet } from '#/ui/dialogs/showAppDialog.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { MoreRow } from '../MoreRow.tsx'

interface ToolListCardProps {
  title: string
  /** One for each record. */
  rows: ReactNode[]
  /** What shows all records, where that is not simply a longer list. */
  sheet?: ReactNode
}

/** The first records of a list; a sheet has them all. */
export function ToolListCard({ title, rows, sheet }: ToolListCardProps) {
  if (rows.length === 0) return <NothingFound />
  const all = sheet ?? (
    <Sheet title={title} forCards>
      <div className="p-3">{rows}</div>
    </Sheet>
  )
  return (
    <section className="w-full rounded-xl border border-line bg-fill p-3">
      <h3 className="mb-1 font-semibold text-[13px]">{title}</h3>
      {rows.slice(0, 3)}
      {rows.length > 3 && (
        <MoreRow text={`查看更多（共 ${rows.length} 条）`} onTap={() => showBottomSheet(all)} />
      )}
    </section>
  )
}

function NothingFound() {
  return (
    <p className="flex w-full items-center justify-center gap-2 rounded-xl bg-fill p-4 text-muted">
      <Icon name="inbox" />
      暂无数据
    </p>
  )
}
