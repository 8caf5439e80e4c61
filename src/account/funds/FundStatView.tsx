import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { type Fen, formatCentsAsYuan } from '#/lib/money.ts'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import { CountUpText } from '#/ui/CountUpText.tsx'
import { useNextStep } from '#/ui/list/useNextStep.ts'
import { fittingSize } from '#/ui/style/fittingSize.ts'

interface FundStatProps {
  label: ReactNode
  /** Undefined until it has loaded. */
  fen: Fen | undefined
  prefix?: string
  /** Loads the amount; a tap on a missing amount retries it. */
  load: Pick<LoadedValue<unknown>, 'failure' | 'retry'>
  onTap?: () => unknown
  /** Shown in place of the amount while the user hides it. */
  mask?: string
  /** Longer amounts are set smaller. */
  fontSize: number
  className?: string
}

/** An amount of the user's money under its name. */
export const FundStatView = observer(function FundStatView(props: FundStatProps) {
  const { label, fen, prefix = '', load, mask, fontSize, className = '' } = props
  const isMissing = fen === undefined
  const length = `${prefix}${formatCentsAsYuan(fen)}`.length
  const { label: nextStep, go } = useNextStep(load.failure, isMissing ? () => load.retry() : undefined)
  const missing = load.failure ? <span className="text-base">{nextStep}</span> : '--'
  const onTap = isMissing ? go : props.onTap
  return (
    <div className="@container min-w-0 flex-1">
      <p className="text-[min(12px,14.8cqw/var(--letter-scale,1))]/4 opacity-70">{label}</p>
      <button
        type="button"
        key={isMissing ? 'retry' : 'amount'}
        disabled={!onTap}
        className={`mt-2 whitespace-nowrap text-left enabled:active:opacity-60 ${className}`}
        style={{ fontSize: fittingSize(length, fontSize) }}
        onClick={onTap}
      >
        {isMissing ? missing : (mask ?? <CountUpText value={fen / 100} decimals={2} prefix={prefix} />)}
      </button>
    </div>
  )
})
