import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { formatCentsAsYuan } from '#/net/format.ts'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import { CountUpText } from '#/ui/CountUpText.tsx'
import { useNextStep } from '#/ui/list/useNextStep.ts'
import { fittingSize } from '#/ui/style/fittingSize.ts'

interface FundStatProps {
  label: ReactNode
  /** Nothing until it has come. */
  fen: number | undefined
  prefix?: string
  /** Brings the amount; a tap on one that is missing tries again. */
  load: Pick<LoadedValue<unknown>, 'failure' | 'retry'>
  onTap?: () => unknown
  /** Stands in place of an amount that nobody is to read. */
  mask?: string
  /** Of an amount that is not too long for it. */
  fontSize: number
  className?: string
}

/** An amount of the user's money under its name. */
export const FundStatView = observer(function FundStatView(props: FundStatProps) {
  const { label, fen, prefix = '', load, mask, fontSize, className = '' } = props
  const isMissing = fen === undefined
  const length = `${prefix}${formatCentsAsYuan(fen)}`.length
  const { label: wayOn, go } = useNextStep(load.failure, isMissing ? () => load.retry() : undefined)
  const missing = load.failure ? <span className="text-base">{wayOn}</span> : '--'
  const onTap = isMissing ? go : props.onTap
  return (
    <div className="@container min-w-0 flex-1">
      <p className="text-xs opacity-70">{label}</p>
      <button
        type="button"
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
