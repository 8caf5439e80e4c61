/*
 * Turns one group record into a card with its goods, its status and up to two buttons. The title
 * and colour of the status come from the tabs of the record list, so both places name a status
 * alike. A tap on the card and the button at the right end share one handler, which opens the
 * group.
 */
import { yuanText } from '#/lib/money.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { type CombinationRecord, groupStatus } from '#/services/mall/groups.ts'
import { Button } from '#/ui/form/Button.tsx'
import { OrderedGoods } from '../../records/OrderedGoods.tsx'
import { RecordCard } from '../../records/RecordCard.tsx'
import { GroupSizeChip } from '../GroupSizeChip.tsx'
import { tabOfGroup } from './groupRecordTabs.ts'

/** A group that the user is in. A tap opens it. */
export function GroupRecordCard({ record }: { record: CombinationRecord }) {
  // A missing orderId becomes 0, and the button for the order needs one above 0.
  const { id, status, orderId = 0, spuName, picUrl, combinationPrice, userSize } = record
  // A status that no tab filters by falls back to the first tab, so the card then shows its
  // general title in the muted colour.
  const { title, colour } = tabOfGroup(status)
  // Changes just the look and the label of the button: the invitation for an open group leads to
  // the same page as the details of a closed one.
  const isOpen = status === groupStatus.open
  // Passes the id of the group as id, whereas the list of offers passes the id of an activity as
  // activityId to the same page.
  const openGroup = () => pushNamedRoute('/mallGrouponDetailPage', { id })
  return (
    <RecordCard number={`拼团编号：${id}`} status={title} statusColour={colour} onTap={openGroup}>
      <div className="mt-3 flex gap-2.5">
        <OrderedGoods goods={{ spuName, picUrl, properties: [] }} size={70} tall>
          <p className="mt-1.5 flex flex-wrap items-center gap-2">
            <strong className="text-base text-main">{yuanText(combinationPrice)}</strong>
            <GroupSizeChip userSize={userSize} />
          </p>
        </OrderedGoods>
      </div>
      <div className="relative mt-3 flex justify-end gap-2">
        {orderId > 0 && (
          <Button
            size="small"
            look="grey"
            onClick={() => pushNamedRoute('/mallOrderDetailPage', { id: orderId })}
          >
            订单详情
          </Button>
        )}
        <Button size="small" look={isOpen ? 'filled' : 'grey'} onClick={openGroup}>
          {isOpen ? '邀请拼团' : '拼团详情'}
        </Button>
      </div>
    </RecordCard>
  )
}
