import { failureText, type RequestFailure } from '#/net/RequestFailure.ts'
import type { Colour } from '#/ui/style/colours.ts'
import { useNextStep } from './useNextStep.ts'

interface EmptyStateViewProps {
  /** Why there is nothing. */
  message?: string | RequestFailure | undefined
  /** Tries again: on a tap, and by itself when the network returns. */
  onTap?: () => void
  textColor?: Colour
  backgroundColor?: Colour
}

/** Says that there is nothing to show or that loading failed, and lets the user try again or log in. */
export function EmptyStateView(props: EmptyStateViewProps) {
  const { message = '', onTap } = props
  const text = (typeof message === 'string' ? message : failureText(message)) || '暂无'
  const { label, go } = useNextStep(message, onTap)
  const look = {
    className: 'block w-full p-4 text-center text-base whitespace-pre-wrap [tab-size:3]',
    style: { color: props.textColor ?? 'var(--on-page, var(--muted))', background: props.backgroundColor },
  }
  if (!onTap) return <p {...look}>{text}</p>
  return (
    <button type="button" onClick={go} {...look}>
      {text}
      {/* In a box of its own a tab is always as wide, whatever stands before it. */}
      <span className="inline-block whitespace-pre">{'\t'}</span>
      <span className="inline-block text-(--on-page,var(--main))">{label}</span>
    </button>
  )
}
