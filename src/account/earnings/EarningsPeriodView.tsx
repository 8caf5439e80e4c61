/*
 * Loads the earnings of one category, period and earner, and draws them as two totals above a row
 * for each platform. The totals are added up here from the same list that fills the rows, so the
 * two can't disagree. Whether rows can be tapped is decided once for the whole list by
 * `detailsOf`, and each row then passes in its own platform.
 */
import { type Fen, formatCentsAsYuan } from '#/lib/money.ts'
import { PlatformBadge } from '#/ui/goods/PlatformBadge.tsx'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { detailsOf, type Earner, type EarningsCategory } from './earningsCategories.ts'
import { loadPlatformEarnings, type PlatformEarnings } from './loadPlatformEarnings.ts'

interface EarningsPeriodProps {
  category: EarningsCategory
  earner: Earner
  /** The number of the period. */
  type: number
}

/** What the orders of one period bring: in all, and on each platform. */
export function EarningsPeriodView({ category, earner, type }: EarningsPeriodProps) {
  // For an earner without a uid the loader returns an empty list without asking the server: both
  // totals are then zero and no rows follow.
  const earnings = useLoadedValue(() => loadPlatformEarnings(category.cid, type, earner.uid))
  const openDetails = detailsOf(category, earner)
  return (
    <PullRefreshWrapper>
      <div className="px-3 pb-4">
        <p className="py-2.5 text-center text-muted text-xs">预估收入存在一定延时，以订单中心为准！</p>
        <DataListView
          controller={earnings}
          contentBuilder={(platforms) => (
            <>
              <Totals platforms={platforms} isSettled={category.isSettled} />
              <ul className="mt-2 space-y-2">
                {platforms.map((platform) => (
                  <li key={platform.platform}>
                    <PlatformRow earnings={platform} openDetails={openDetails} />
                  </li>
                ))}
              </ul>
            </>
          )}
        />
      </div>
    </PullRefreshWrapper>
  )
}

function Totals({ platforms, isSettled }: { platforms: PlatformEarnings[]; isSettled?: boolean }) {
  // The initial 0 matters: without it, `reduce` would throw on an empty list.
  const count = platforms.reduce((sum, platform) => sum + platform.count, 0)
  // Added up in fen and turned into yuan only once, in `feeText`, so rounding for display can't
  // pile up: 1250 and 250 make 1500.
  const fee = platforms.reduce((sum, platform) => sum + platform.fee, 0)
  return (
    <dl className="flex items-center rounded-xl bg-surface py-4">
      <Total icon="bag" label="总订单数" value={String(count)} />
      <div className="h-9 w-px bg-line" />
      <Total icon="wallet" label={`总${isSettled ? '结算' : '预估'}收入`} value={feeText(fee)} />
    </dl>
  )
}

function Total({ icon, label, value }: { icon: IconName; label: string; value: string }) {
  return (
    <div className="min-w-0 flex-1 px-2 text-center">
      <dt className="flex items-center justify-center gap-1 text-muted text-xs">
        <Icon name={icon} size={16} />
        {label}
      </dt>
      <dd className="wrap-anywhere mt-1.5 line-clamp-2 font-semibold text-lg">{value}</dd>
    </div>
  )
}

interface PlatformRowProps {
  earnings: PlatformEarnings
  /**
   * Left out where the earnings lead nowhere, as for a friend's own purchases.
   */
  openDetails?: (platform: string) => unknown
}

/**
 * Without `openDetails` the button is disabled, which also switches off its pressed colour, and
 * the arrow is missing.
 */
function PlatformRow({ earnings, openDetails }: PlatformRowProps) {
  const { platform, title, count, fee } = earnings
  return (
    <button
      type="button"
      disabled={!openDetails}
      className="flex min-h-12 w-full items-center gap-2 rounded-lg bg-surface px-3 py-2 text-left enabled:active:bg-fill"
      onClick={() => openDetails?.(platform)}
    >
      <PlatformBadge platform={platform} />
      <span className="min-w-0 flex-4 truncate">{title}</span>
      <span className="min-w-max flex-2 text-muted">{count}单</span>
      <span className="flex min-w-max flex-3 items-center justify-end gap-1.5 font-medium">
        {feeText(fee)}
        {openDetails && <Icon name="chevronRight" size={14} colour="var(--faint)" />}
      </span>
    </button>
  )
}

/**
 * Zero skips the formatter, so it reads ￥0 whatever decimals other amounts are given.
 */
function feeText(fen: Fen) {
  return fen === 0 ? '￥0' : `￥${formatCentsAsYuan(fen)}`
}
