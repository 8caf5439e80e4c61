/*
 * Lists the groups that can be joined, or a line that invites the user to open one. A tap on a row
 * makes that group the target of the sale and then opens the specification sheet.
 */
import type { GroupHead } from '#/services/mall/groups.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import type { GoodsSale } from '../../../goods/sale/GoodsSale.ts'
import { GroupHeadRows } from '../../../goods/sections/GroupHeadRows.tsx'
import { SectionCard } from '../../../goods/sections/SectionCard.tsx'
import { openSpecSheet } from '../../../goods/sheet/openSpecSheet.tsx'

/** All groups that wait for others to join. */
export function OpenGroups({ sale }: { sale: GoodsSale }) {
  const { groups } = sale
  const join = (head: GroupHead) => {
    // Must come before the sheet opens: openSpecSheet looks at isTooLate and turns to a new group
    // if the one to join has ended.
    groups.join(head)
    void openSpecSheet(sale)
  }
  return (
    <SectionCard className="px-3 py-1">
      <DataListView
        controller={groups.heads}
        emptyView={<p className="py-7 text-center text-[13px] text-muted">暂无进行中的拼团，快来开团吧~</p>}
        contentBuilder={(heads) => (
          <>
            <h2 className="pt-2.5 font-semibold">以下团长正在拼团</h2>
            <GroupHeadRows heads={heads} sale={sale} onJoin={join} />
          </>
        )}
      />
    </SectionCard>
  )
}
