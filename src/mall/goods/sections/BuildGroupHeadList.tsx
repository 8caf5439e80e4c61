/*
 * Lists the first few open groups of the sale and turns a tap on one into joining it or opening an
 * own group instead.
 */
import { observer } from 'mobx-react-lite'
import type { GroupHead } from '#/services/mall/groups.ts'
import type { GoodsSale } from '../sale/GoodsSale.ts'
import { openSpecSheet } from '../sheet/openSpecSheet.tsx'
import { GroupHeadRows } from './GroupHeadRows.tsx'
import { SectionCard } from './SectionCard.tsx'

const most = 3

/** Groups that wait for others to join; nothing while there are none. */
export const BuildGroupHeadList = observer(function BuildGroupHeadList({ sale }: { sale: GoodsSale }) {
  const { groups } = sale
  // Groups that have not loaded count as none, so the card appears once there are some.
  const heads = groups.heads.value?.slice(0, most) ?? []
  if (heads.length === 0) return null
  // A tap on the joined group goes back to an own group and opens no sheet. For another, join
  // comes first, so that the sheet opens with that group set.
  const toggle = (head: GroupHead) => {
    if (groups.joined?.id === head.id) return groups.openOwn()
    groups.join(head)
    void openSpecSheet(sale)
  }
  return (
    <SectionCard className="px-3.5 pt-3.5 pb-1">
      <h2 className="font-bold">参团列表</h2>
      <GroupHeadRows heads={heads} sale={sale} joinedId={groups.joined?.id} onJoin={toggle} />
    </SectionCard>
  )
})
