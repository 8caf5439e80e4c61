/*
 * Draws one member as a button with name, day, head count, orders and commission, and on a tap
 * hands these to the detail page. That page gets them as route arguments, so they are as old as
 * the row itself.
 */
import { formatCentsAsYuan } from '#/lib/money.ts'
import { formatDay, formatMallDateTime } from '#/lib/times.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import type { Fan } from '#/services/team/promoters.ts'
import { BuildNameInitialAvatar } from '#/ui/picture/BuildNameInitialAvatar.tsx'
import { publicNameOfFan } from '../../fans/fanNames.ts'

/** A member of the team, with what they have brought. */
export function TeamMemberRow({ member }: { member: Fan }) {
  const { id, nickname, avatar, brokerageTime } = member
  // The picture gets the raw nickname, while the visible text and the route argument use the
  // public name.
  const name = publicNameOfFan(member)
  // Only a missing count of people becomes 0; the order count and the price are passed on as they
  // come.
  const { brokerageUserCount = 0, brokerageOrderCount, brokeragePrice } = member
  // The price travels unformatted, in cents, but the time is already text. The row itself shows
  // just the day, and nothing when there is no time.
  const openDetails = () =>
    pushNamedRoute('/mallBrokerageTeamMemberDetailPage', {
      userId: id,
      nickname: name,
      avatar,
      brokeragePrice,
      brokerageUserCount,
      brokerageOrderCount,
      brokerageTime: formatMallDateTime(brokerageTime),
    })
  return (
    <button
      type="button"
      className="mb-2.5 flex min-h-18 w-full items-center gap-3 rounded-xl bg-surface px-3 py-2 text-left active:opacity-60"
      onClick={openDetails}
    >
      <BuildNameInitialAvatar name={nickname} address={avatar} size={48} />
      <span className="min-w-0 flex-1">
        <span className="block truncate text-[15px]">{name}</span>
        {brokerageTime && <span className="mt-1 block text-muted text-xs">{formatDay(brokerageTime)}</span>}
      </span>
      <span className="shrink-0 space-y-0.5 text-right text-muted text-xs">
        <span className="block">{brokerageUserCount}人</span>
        <span className="block">{brokerageOrderCount}单</span>
        <span className="block text-main">{formatCentsAsYuan(brokeragePrice)}元</span>
      </span>
    </button>
  )
}
