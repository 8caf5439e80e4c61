/*
 * Shows one purchase as a goods card with the price paid, the current price and the state of its
 * monitoring. protectStatus steers nearly everything: the look of the bottom row, the highlight,
 * the colours and whether a claim mark appears. The card keeps no state and hands each tap to
 * onClaim.
 */
import { yuanText } from '#/lib/money.ts'
import type { ProtectRecord } from '#/services/account/UserConfigService.ts'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import { GoodsRecordCard } from '../GoodsRecordCard.tsx'

interface StatusLook {
  icon: IconName
  text: string
  className: string
}

/**
 * Keyed by protectStatus. A number that is missing here gets unknownLook, so a new status still
 * draws a card.
 */
const looks: Record<number, StatusLook | undefined> = {
  0: { icon: 'bolt', text: '已降价', className: 'bg-danger/10 text-danger' },
  1: { icon: 'bolt', text: '监控中', className: 'bg-main/10 text-main' },
  2: { icon: 'checkCircle', text: '已结束', className: 'bg-fill text-muted' },
}
const unknownLook: StatusLook = { icon: 'bolt', text: '未知', className: 'bg-fill text-muted' }

interface ProtectRecordCardProps {
  /**
   * Prices and amounts in it are in fen.
   */
  record: ProtectRecord
  /** Claims the difference. */
  onClaim: () => void
}

/** Something that the user has bought, and what it costs by now. */
export function ProtectRecordCard({ record, onClaim }: ProtectRecordCardProps) {
  // A record without a status counts as 1, being monitored. With that status no amount is shown,
  // even if the record has one.
  const { protectStatus = 1, protectAmount = 0, alertPrice, currentPrice } = record
  const { icon, text, className } = looks[protectStatus] ?? unknownLook
  // Only status 0 brings the highlight, the claim mark and the wording 预计可退; with other statuses
  // an amount is called 价保金额.
  const hasFallen = protectStatus === 0
  return (
    <GoodsRecordCard
      image={record.goodsImg}
      platform={record.platform}
      title={record.goodsTitle}
      shopName={record.shopName}
      highlighted={hasFallen}
      onTap={onClaim}
      bottomRow={
        <p className={`flex min-h-9 items-center gap-1 rounded-lg px-2.5 py-1.5 text-xs ${className}`}>
          <Icon name={icon} size={16} />
          <strong>{text}</strong>
          {hasFallen && <ClaimMark isClaimed={record.applyStatus === 1} />}
        </p>
      }
    >
      <div className="space-y-1 text-xs">
        <p className="text-muted">
          下单价: <strong className="text-main">¥{formatProtectPrice(alertPrice)}</strong>
        </p>
        <p className="text-muted">
          当前价:{' '}
          <strong className={hasFallen ? 'text-danger' : 'text-main'}>
            ¥{formatProtectPrice(currentPrice)}
          </strong>
        </p>
        {protectAmount > 0 && protectStatus !== 1 && (
          <p className={hasFallen ? 'text-danger' : 'text-main'}>
            {hasFallen ? '预计可退' : '价保金额'} {yuanText(protectAmount)}
          </p>
        )}
      </div>
    </GoodsRecordCard>
  )
}

/** The whole card takes the tap. */
function ClaimMark({ isClaimed }: { isClaimed: boolean }) {
  // This is a mere label without a handler of its own. It changes to 已申请 when applyStatus is 1,
  // but the card passes on taps all the same.
  return (
    <span
      className={`ml-auto rounded-full px-3 py-1 ${isClaimed ? 'bg-fill text-muted' : 'bg-main font-semibold text-on-main'}`}
    >
      {isClaimed ? '已申请' : '申请价保'}
    </span>
  )
}

/**
 * A missing, zero or negative price becomes a dash. Trailing zeros are dropped: 1250 fen gives
 * 12.5 and 1200 gives 12.
 */
function formatProtectPrice(fen = 0): string {
  return fen > 0 ? String(fen / 100) : '-'
}
