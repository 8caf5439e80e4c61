/*
 * Formats commission records and withdrawals for one shared two-line row. Each exported row
 * prepares the texts and colour classes, and WalletRow only lays them out.
 */
import { yuanText } from '#/lib/money.ts'
import { formatDay } from '#/lib/times.ts'
import type { BrokerageRecord, WithdrawRecord } from '#/services/team/brokerageRecords.ts'
import { commissionState } from '../commissionStates.ts'

export function CommissionRow({ record }: { record: BrokerageRecord }) {
  // A missing status is looked up as -1; 0 stays 0, since ?? replaces only null and undefined.
  const { title, price, status, statusName, createTime } = record
  // A price of 0 counts as income and gets the plus; a negative one gets no sign here and is
  // muted.
  const hasCome = price >= 0
  return (
    <WalletRow
      title={title}
      amount={`${hasCome ? '+' : ''}${yuanText(price)}`}
      amountClass={hasCome ? 'text-success' : 'text-muted'}
      time={createTime}
      status={statusName}
      statusClass={commissionState(status ?? -1).colourClass}
    />
  )
}

export function WithdrawalRow({ record }: { record: WithdrawRecord }) {
  // The minus is written in front of each price, so prices are expected without a sign of their
  // own.
  const { typeName, price, statusName, createTime } = record
  return (
    <WalletRow
      title={typeName}
      amount={`-${yuanText(price)}`}
      amountClass="text-muted"
      time={createTime}
      status={statusName}
    />
  )
}

interface WalletRowProps {
  title: string
  amount: string
  amountClass: string
  time: Date | undefined
  status: string
  /**
   * Left out by withdrawals, whose status then keeps the muted colour of its line.
   */
  statusClass?: string
}

function WalletRow({ title, amount, amountClass, time, status, statusClass = '' }: WalletRowProps) {
  return (
    <div className="mx-3 mb-2.5 rounded-xl bg-surface px-4 py-3">
      <p className="flex justify-between gap-3">
        <span className="wrap-anywhere line-clamp-2">{title}</span>
        <span className={`shrink-0 font-medium ${amountClass}`}>{amount}</span>
      </p>
      <p className="mt-1 flex justify-between gap-3 text-muted text-xs">
        <span className="shrink-0">{formatDay(time)}</span>
        <span className={`text-right ${statusClass}`}>{status}</span>
      </p>
    </div>
  )
}
