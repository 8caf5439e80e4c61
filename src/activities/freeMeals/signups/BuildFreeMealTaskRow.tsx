/*
 * Draws one sign-up as a card whose content depends on its status. While the meal is still to be
 * ordered it has a countdown and buttons to cancel or go on; otherwise it has a status tag. The
 * card changes nothing by itself: each step reports through onReturn, and the list then brings the
 * new state.
 */
import { format } from 'date-fns'
import { useRef } from 'react'
import { copyText } from '#/actions/share/copyText.ts'
import { formatTimeLeft } from '#/lib/countdown.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { type FreeMealSignup, signupStatus } from '#/services/activities/BaodanService.ts'
import { Button } from '#/ui/form/Button.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { useRemainingTime } from '#/ui/useRemainingTime.ts'
import { MealPicture } from '../MealPicture.tsx'
import { CashBackTags } from './CashBackTags.tsx'
import { cancelBaodan } from './cancelBaodan.ts'
import { FreeMealStatusTag } from './FreeMealStatusTag.tsx'

interface FreeMealTaskRowProps {
  signup: FreeMealSignup
  /** After each step that may have changed the sign-up, or when its time is up. Only a cancelled one is certain. */
  onReturn: (isCancelled: boolean) => unknown
}

/** A sign-up for a meal. As long as that is still to be ordered, it shows the time left and leads there. */
export function BuildFreeMealTaskRow({ signup, onReturn }: FreeMealTaskRowProps) {
  // isOver comes with the sign-up and isn't worked out from the countdown here.
  const { userEventId, status, poiName, poiPicture, applyTime, expireTime, isOver } = signup
  const isOpen = status === signupStatus.open
  const card = useRef<HTMLElement>(null)
  // Only a sign-up that is open and not over gets a time to count down to. When it runs out, the
  // row doesn't mark itself as expired but reports false, since nothing was cancelled. Until the
  // list delivers a sign-up with isOver set, the order button stays enabled.
  const remaining = useRemainingTime(isOpen && !isOver ? expireTime : undefined, card, () => onReturn(false))
  return (
    <article ref={card} aria-label={poiName} className="mb-3 rounded-2xl bg-surface p-3">
      <button
        type="button"
        className="finger-sized flex max-w-full items-center gap-1 text-muted text-xs active:opacity-60"
        onClick={() => copyText(userEventId, '已复制订单号')}
      >
        <span className="truncate">订单号：{userEventId}</span>
        <Icon name="copy" size={14} />
      </button>
      <div className="mt-2 flex gap-2.5">
        <MealPicture address={poiPicture} size={64} />
        <div className="min-w-0 flex-1">
          <div className="flex items-baseline justify-between gap-2">
            <ShopName name={poiName} isDone={status === signupStatus.done} />
            {isOpen ? (
              <TimeLeft remaining={remaining} isOver={isOver} />
            ) : (
              <FreeMealStatusTag status={status} />
            )}
          </div>
          <CashBackTags signup={signup} />
        </div>
      </div>
      <p className="mt-2.5 flex flex-wrap gap-x-3 text-muted text-xs">
        <span>活动平台：美团</span>
        {applyTime && <span>报名时间：{format(applyTime, 'yyyy年MM月dd日 HH:mm:ss')}</span>}
      </p>
      {isOpen && <NextSteps signup={signup} onReturn={onReturn} />}
    </article>
  )
}

/** What was paid back for a meal stands among the user's orders. */
function ShopName({ name, isDone }: { name: string; isDone: boolean }) {
  // Only a finished meal has a cash-back to look up, so just then the name becomes a button to the
  // orders.
  if (!isDone) return <h2 className="truncate font-semibold">{name}</h2>
  return (
    <button
      type="button"
      className="truncate font-semibold text-main active:opacity-60"
      onClick={() => pushNamedRoute('/orderList', { platform: 'bwc' })}
    >
      {name}
    </button>
  )
}

function TimeLeft({ remaining, isOver }: { remaining: number; isOver: boolean }) {
  // Has to come before the check of remaining, because an expired sign-up was given no time to
  // count down to and its remaining time says nothing.
  if (isOver) return <span className="shrink-0 text-muted text-xs">已过期</span>
  // An infinite remainder can't be written as a time, so the place stays empty.
  if (remaining === Number.POSITIVE_INFINITY) return null
  return (
    <span role="timer" className="shrink-0 font-semibold text-main tabular-nums">
      {formatTimeLeft(remaining)}
    </span>
  )
}

/**
 * Both buttons wait for their outcome before they report it. Cancelling passes on what
 * cancelBaodan returns. The order page gives true only after a cancellation there, so coming back
 * in another way counts as false, and the list still hears of it.
 */
function NextSteps({ signup, onReturn }: FreeMealTaskRowProps) {
  // Shared so that both buttons are equally high and split the width evenly, whatever their
  // labels.
  const measures = 'h-10 min-w-0 flex-1'
  return (
    <div className="mt-3 flex gap-3">
      <Button
        look="outlined"
        className={measures}
        onClick={async () => onReturn(await cancelBaodan(signup.userEventId))}
      >
        取消报名
      </Button>
      <Button
        disabled={signup.isOver}
        className={`font-semibold ${measures}`}
        onClick={async () => onReturn((await pushNamedRoute('/baodanSuccessPage', signup)) === true)}
      >
        {signup.isOver ? '已过期' : '前往下单'}
      </Button>
    </div>
  )
}
