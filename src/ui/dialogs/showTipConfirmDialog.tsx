import { useEffect, useEffectEvent } from 'react'
import { useClose } from '#/navigator/useEntry.ts'
import { showAppDialog } from './showAppDialog.tsx'

interface TipOptions {
  title?: string
  confirmText?: string
  cancelText?: string
  /** A tap beside the dialog closes it; it counts as no. */
  dismissible?: boolean
  /**
   * Yes spends, orders, or can't be taken back. A number is for how many milliseconds there must have been no other tap,
   * where the question comes again and again to whoever goes on tapping.
   */
  spends?: boolean | number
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
  spends?: boolean | number
  ended?: AbortSignal
}

export function TipDialog({ title, message, confirmText, cancelText, spends, ended }: TipDialogProps) {
  const close = useClose()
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
          data-spends={spends || undefined}
          className="flex-1 truncate px-4 py-3.5 active:bg-fill"
          onClick={() => close(true)}
        >
          {confirmText || '确定'}
        </button>
      </div>
    </div>
  )
}
