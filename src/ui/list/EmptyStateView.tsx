import { asksForLogin } from '#/net/RequestFailure.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import type { Colour } from '#/ui/style/colours.ts'
import { useRetryOnConnection } from './useRetryOnConnection.ts'
import { useRetryOnLogin } from './useRetryOnLogin.ts'

interface EmptyStateViewProps {
  message?: string
  retryText?: string
  /** Tries again: on a tap, and by itself when the network returns. */
  onTap?: () => void
  textColor?: Colour
  backgroundColor?: Colour
}

/** Says that there is nothing to show or that loading failed, and lets the user try again or log in. */
export function EmptyStateView(props: EmptyStateViewProps) {
  const { message, retryText = '点击重试', onTap } = props
  const needsLogin = asksForLogin(message ?? '')
  const text = message || '暂无'
  useRetryOnConnection(needsLogin ? undefined : onTap)
  useRetryOnLogin(needsLogin ? onTap : undefined)
  const look = {
    className: 'block w-full p-4 text-center text-base whitespace-pre-wrap [tab-size:3]',
    style: { color: props.textColor ?? 'var(--ink, var(--muted))', background: props.backgroundColor },
  }
  if (!onTap) return <p {...look}>{text}</p>
  return (
    <button type="button" onClick={needsLogin ? () => appGlobals.loginGate?.(onTap) : onTap} {...look}>
      {text}
      <span className="text-(--ink,var(--main))">{`\t${needsLogin ? '点击登录' : retryText}`}</span>
    </button>
  )
}
