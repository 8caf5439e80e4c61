/*
 * Shows how much prices have fallen per platform and, below that, a running line with the totals
 * of all users. Both read the one LoadedValue that the caller passes in: its value fills the
 * amounts and the text, its status decides what is shown meanwhile, and its failure becomes a
 * message whose tap retries. Both components are observers, so they follow the value as it loads.
 */
import { observer } from 'mobx-react-lite'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import type { ProtectStatistics } from '#/services/account/UserConfigService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { EmptyStateView } from '#/ui/list/EmptyStateView.tsx'
import { RunningText } from '#/ui/ticker/RunningText.tsx'
import { PlatformProtectCard, protectingPlatforms } from './PlatformProtectCard.tsx'

/** By how much prices have fallen on each platform. An amount that is not known yet is "--", not 0. */
export const ProtectAmountCard = observer(function ProtectAmountCard({
  statistics,
}: {
  statistics: LoadedValue<ProtectStatistics>
}) {
  // A guest gets the totals row only once there is a totalAmount; a logged-in user already has it
  // during loading, so nothing below moves when the text arrives.
  const { value, status, failure } = statistics
  // A guest has none to wait for.
  const areTotalsComing = status === 'loading' && appGlobals.currentUser
  // The key of an amount is made from the platform code: a card with the platform tb reads
  // tbAmount. A loaded but empty amount becomes 0.00.
  return (
    <>
      <section className="rounded-2xl bg-surface p-3">
        <div className="flex flex-wrap items-baseline gap-x-2">
          <h2 className="font-semibold text-base">累计价保金额</h2>
          <p className="text-[10px] text-danger">仅统计订单降价差额,实际价保金额以平台为准</p>
        </div>
        <div className="mt-3 flex gap-1.5">
          {protectingPlatforms.map((card) => (
            <PlatformProtectCard
              key={card.platform}
              {...card}
              amount={value ? value[`${card.platform}Amount`] || '0.00' : '--'}
            />
          ))}
        </div>
        {status === 'failed' && <EmptyStateView message={failure} onTap={() => statistics.retry()} />}
      </section>
      {(areTotalsComing || value?.totalAmount) && <ProtectTotals statistics={value} />}
    </>
  )
})

/** What price protection has brought all users, running past. Its place stays free until that is known. */
const ProtectTotals = observer(function ProtectTotals({
  statistics,
}: {
  statistics: ProtectStatistics | undefined
}) {
  // The empty object lets this line work before anything has loaded. The three are undefined then,
  // but text is not built from them without statistics.
  const { protectUserCount, protectSuccessCount, totalAmount } = statistics ?? {}
  const { appName } = appGlobals.config.appInfo
  const text =
    statistics &&
    `已有${protectUserCount}名用户用${appName}价保成功${totalAmount}元，累计价保成功订单${protectSuccessCount}笔`
  return (
    <p className="flex items-center gap-2 rounded-xl bg-surface px-3 py-2 text-muted text-xs">
      <Icon name="megaphone" size={16} className="shrink-0 text-danger" />
      <span className="min-w-0 flex-1">{text && <RunningText text={text} />}</span>
    </p>
  )
})
