/*
 * Lists the user's red packets page by page, each with a button to use it. The list serves two
 * purposes: opened for an order, a tap adds the packet to that order and closes the page;
 * otherwise it leads to the orders, carrying the packet's id, so that one can be chosen. The
 * order's fee also goes into each request for a page.
 */
import { addRedPacketToOrder } from '#/account/orders/addRedPacketToOrder.ts'
import { formatCentsAsYuan } from '#/lib/money.ts'
import { serverNow } from '#/lib/serverClock.ts'
import { formatOrderTime } from '#/lib/times.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { type TaskRedPacket, userTaskApi } from '#/services/activities/UserTaskApi.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { usePagedList } from '#/ui/list/usePagedList.ts'
import { useReloadWithUser } from '#/ui/list/useReloadWithUser.ts'

interface HbRecordListProps {
  /**
   * Undefined asks for packets of every status; 0 is a status of its own, so don't test this for
   * truthiness.
   */
  status?: number
  /** The order for which one is wanted. */
  order?: ArgumentsOf<'/userHbListPage'>
}

/** The user's red packets from tasks. */
export function HbRecordList({ status, order }: HbRecordListProps) {
  const close = useClose()
  const records = usePagedList((page) => userTaskApi.fetchHbRecordPage(page, { status, fee: order?.fee }))
  useReloadWithUser(() => records.refresh())

  async function redeemHbRecord({ id }: TaskRedPacket) {
    // Here nothing is spent yet: the packet's id travels along to the order list.
    if (!order) await pushNamedRoute('/orderList', { onlyShowSelfBuy: true, hbRecordId: id })
    else if (await addRedPacketToOrder(id, order, '绑定失败，联系客服处理')) close(true)
  }

  return (
    <RefreshList
      controller={records}
      padding="4px 12px"
      itemBuilder={(_, record) => (
        <HbRecord record={record} spends={order !== undefined} onUse={() => redeemHbRecord(record)} />
      )}
    />
  )
}

interface HbRecordProps {
  record: TaskRedPacket
  /** A tap uses it at once. */
  spends: boolean
  /**
   * Called only for a packet that is neither used nor expired, as the button is disabled for the
   * others.
   */
  onUse: () => void
}

/**
 * The condition shown asks for one cent more than the packet is worth: a price of 500 formats 501
 * as the minimum.
 */
function HbRecord({ record, spends, onUse }: HbRecordProps) {
  const { price, expired, orderStatus } = record
  // Measured against the server's clock, so a wrong clock on the phone doesn't matter. A packet
  // without an expiry date never counts as over.
  const isOver = expired !== undefined && expired.getTime() < serverNow()
  const isUsed = orderStatus === 1
  // Used comes before expired: a packet that was used and has since passed its date still reads as
  // used.
  const label = isUsed ? '已使用' : isOver ? '已失效' : '使用'
  return (
    <div className="py-1.5">
      <article className="flex items-center gap-3 rounded-xl bg-surface p-3">
        <p className="shrink-0">
          <b className="text-main text-xl">{formatCentsAsYuan(price)}</b>元
        </p>
        <div className="min-w-0 flex-1 space-y-1 text-balance text-muted text-xs">
          <p className="text-sm text-text">全电商平台订单</p>
          <p>满{formatCentsAsYuan(price + 1)}可用</p>
          {expired && <p>{formatOrderTime(expired)}前可用</p>}
        </div>
        <div className="w-20 shrink-0">
          <AppButton
            label={label}
            enabled={!isUsed && !isOver}
            spends={spends}
            height={28}
            fontSize={13}
            onTap={onUse}
          />
        </div>
      </article>
    </div>
  )
}
