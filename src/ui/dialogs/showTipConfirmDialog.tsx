import { useEffect, useEffectEvent } from 'react'
import { useClose } from '#/navigator/useEntry.ts'
import { showAppDialog } from './showAppDialog.tsx'
import { useHasRested } from './useHasRested.ts'

interface TipOptions {
  title?: string
  confirmText?: string
  cancelText?: string
  /** A tap beside the dialog closes it; it counts as no. */
  dismissible?: boolean
  /** Yes spends, orders, or can't be taken back. */
  spends?: boolean
  /** Yes waits until nobody has tapped for so many milliseconds: whoever taps on has not read the question. */
  restBefore?: number
  /** Closes the dialog when it aborts. */
  ended?: AbortSignal
}

/** Asks a yes or no question. Only the confirm button means yes. */
export async function showTipConfirmDialog(message: string, options: TipOptions = {}): Promise<boolean> {
  const { title = '温馨提示', dismissible = true, ...answers } = options
  const answer = await showAppDialog(<TipDialog title={title} message={message} {...answers} />, {
    dismissible,
  })
  return answer === true
}

interface TipDialogProps {
  title: string
  message: string
  confirmText?: string
  cancelText?: string
  spends?: boolean
  restBefore?: number
  ended?: AbortSignal
}

export function TipDialog(props: TipDialogProps) {
  const { title, message, confirmText, cancelText, spends, restBefore = 0, ended } = props
  const close = useClose()
  const hasRested = useHasRested(restBefore)
  const closeNow = useEffectEvent(() => close())
  useEffect(() => {
    const onAbort = () => closeNow()
    ended?.addEventListener('abort', onAbort)
    return () => ended?.removeEventListener('abort', onAbort)
  }, [ended])
  return (
    <div className="-m-5 text-center">
      <h2 className="line-clamp-2 px-5 pt-5 text-lg font-semibold">{title}</h2>
      <p className="mx-4 mt-2.5 mb-3 whitespace-pre-line text-balance p-2 text-[15px] leading-normal empty:p-0">
        {message}
      </p>
      {/* A long message scrolls behind the answers. */}
      <div className="sticky -bottom-5 flex divide-x divide-line border-line border-t bg-surface text-base text-main">
        <button
          type="button"
          className="flex-1 truncate px-4 py-3.5 font-medium active:bg-fill"
          onClick={() => close(false)}
        >
          {cancelText || '取消'}
        </button>
        <button
          type="button"
          disabled={!hasRested}
          data-spends={spends || undefined}
          className="flex-1 truncate px-4 py-3.5 enabled:active:bg-fill disabled:text-faint"
          onClick={() => close(true)}
        >
          {confirmText || '确定'}
        </button>
      </div>
    </div>
  )
}
