/*
 * Draws the three steps of an order, with a clock or a status above them. `isOpen` decides between
 * two faces: an open sign-up has a countdown and a button that leads to the shop, any other shows
 * the text of its status in both places. `isOver` splits the open face again once the time has run
 * out. The page state is read inside an observer, so a change there redraws the section.
 */
import { format } from 'date-fns'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useRef } from 'react'
import { formatTimeLeft } from '#/lib/countdown.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { useRemainingTime } from '#/ui/useRemainingTime.ts'
import { needsReview, signupState } from '../mealTexts.ts'
import type { BaodanSuccessPageState } from './BaodanSuccessPageState.ts'
import { FreeMealStatusTag } from './FreeMealStatusTag.tsx'

/** How to order, and the time that is left for it. */
export const OrderSteps = observer(function OrderSteps({ state }: { state: BaodanSuccessPageState }) {
  const { deadline, signup, isOpen, isOver } = state
  const status = state.status.value
  const view = useRef<HTMLElement>(null)
  // The clock gets a deadline only while the sign-up is open; a settled one has nothing to count
  // down to.
  const remaining = useRemainingTime(isOpen ? deadline : undefined, view, state.endTime)
  // Undefined as long as no deadline is known. One at 12:05:09 gives "请在12:05:09之前下单…". The
  // paragraph that holds it has a least height, so the steps below don't jump when the text
  // arrives.
  const hint = deadline && `请在${format(deadline, 'HH:mm:ss')}之前下单，超时视为放弃任务`
  const openLabel = isOver ? '下单倒计时已结束' : '第二步：快捷进店下单'
  // For a sign-up that is not open, the button repeats the status text from the heading and is
  // disabled, so `openOrder` can be reached only while time is left.
  const orderLabel = isOpen ? openLabel : signupState(status)[0]
  return (
    <section ref={view} className="space-y-3 rounded-2xl bg-surface p-3">
      <div>
        <h2 className="flex items-baseline justify-between gap-3 font-semibold text-base">
          <span className="break-keep">领取外卖红包下单 锁定名额</span>
          {isOpen ? (
            <span
              role="timer"
              className={`shrink-0 tabular-nums ${isOver ? 'font-normal text-muted text-sm' : 'text-lg text-main'}`}
            >
              {isOver ? '已过期' : deadline && formatTimeLeft(remaining)}
            </span>
          ) : (
            <FreeMealStatusTag status={status} />
          )}
        </h2>
        {isOpen && (
          <p className="mt-1 min-h-4 text-muted text-xs">
            {isOver ? '下单倒计时已结束，名额视为放弃' : hint}
          </p>
        )}
      </div>
      <Step number={1} title="领外卖红包" note="下单更优惠" />
      <AppButton label="第一步：领外卖大额红包" height={46} onTap={() => pushNamedRoute('/waimaiNewPage')} />
      <Step
        number={2}
        title="进店下单"
        note={needsReview(signup.planActivityType) ? '需要评价' : '无需评价'}
      />
      <AppButton label={orderLabel} height={46} enabled={isOpen && !isOver} onTap={state.openOrder} />
      {signup.mobile && <p className="text-main text-xs">请确保美团下单的手机号必须为{signup.mobile}</p>}
      <Step number={3} title="此订单自动同步，无需填写订单号" />
    </section>
  )
})

/**
 * Without a note, as in the third step, the title is set in normal weight.
 */
function Step({ number, title, note }: { number: number; title: string; note?: ReactNode }) {
  return (
    <h3 className="flex items-center gap-2">
      <span className="grid size-5 shrink-0 place-items-center rounded-full bg-main font-semibold text-on-main text-xs">
        {number}
      </span>
      <span className={note ? 'font-semibold' : ''}>{title}</span>
      <span className="text-muted text-xs">{note}</span>
    </h3>
  )
}
