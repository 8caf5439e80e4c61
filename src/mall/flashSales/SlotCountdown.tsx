/*
 * Shows how long it takes until the chosen slot begins or ends, each part of the time in its own
 * box. Once the slot is over, only the label remains.
 */
import { observer } from 'mobx-react-lite'
import { Fragment } from 'react'
import { formatTimeLeft } from '#/lib/countdown.ts'
import type { MallSeckillListPageState } from './MallSeckillListPageState.ts'

const labels = { toCome: '距开始', running: '距结束', over: '本场已结束' }

/** The time until the chosen slot begins or ends. */
export const SlotCountdown = observer(function SlotCountdown({ state }: { state: MallSeckillListPageState }) {
  const { slot, phase, left } = state
  if (!slot) return null
  return (
    <p className="flex h-9 items-center gap-1 bg-linear-to-r from-danger/15 to-danger/5 px-4 text-[13px] text-danger tabular-nums">
      <span className="mr-1">{labels[phase]}</span>
      {phase !== 'over' &&
        formatTimeLeft(left * 60_000)
          .split(':')
          .map((part, index) => (
            <Fragment key={index}>
              {index > 0 && ':'}
              <b className="rounded bg-danger/15 px-1 py-0.5">{part}</b>
            </Fragment>
          ))}
    </p>
  )
})
