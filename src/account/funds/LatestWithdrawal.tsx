/*
 * Draws one withdrawal as a single button, with date and amount on the left and the status on the
 * right. It loads nothing: CashIndexPage passes the record and an onTap that opens the full list.
 * The status gets its colour from the same function as in that list, so both agree.
 */
import { format } from 'date-fns'
import { yuanText } from '#/lib/money.ts'
import type { WithdrawRecord } from '#/services/team/brokerageRecords.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { IconPatch } from '#/ui/icons/IconPatch.tsx'
import { fade } from '#/ui/style/colours.ts'
import { withdrawStatusColour } from './withdrawRecords.ts'

interface LatestWithdrawalProps {
  withdrawal: WithdrawRecord
  /** Opens the list of all withdrawals. */
  onTap: () => unknown
}

/** How the newest withdrawal stands. */
export function LatestWithdrawal({ withdrawal, onTap }: LatestWithdrawalProps) {
  const { createTime, price, status, statusName } = withdrawal
  // Used for the letters and, at 0.1, for the background of the status. It may be a hex value or a
  // CSS variable such as var(--success), so fade has to cope with both.
  const colour = withdrawStatusColour(status)
  return (
    <button
      type="button"
      className="mx-4 flex w-[calc(100%-32px)] items-center gap-3 rounded-xl bg-surface p-4 text-left active:bg-fill"
      onClick={onTap}
    >
      <IconPatch icon="refresh" colour="var(--main)" iconSize={18} className="size-9 rounded-lg" />
      <span className="shrink-0">
        <span className="block text-muted text-xs">
          最近提现 · {createTime && format(createTime, 'MM/dd')}
        </span>
        <span className="mt-1 block font-semibold text-base">{yuanText(price)}</span>
      </span>
      <span className="ml-auto flex min-w-0 items-center gap-1">
        <span
          className="rounded px-2 py-[3px] text-[11px]"
          style={{ color: colour, background: fade(colour, 0.1) }}
        >
          {statusName}
        </span>
        <Icon name="chevronRight" size={18} colour="var(--faint)" />
      </span>
    </button>
  )
}
