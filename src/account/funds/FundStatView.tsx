import { observer } from 'mobx-react-lite'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import { CountUpText } from '#/ui/CountUpText.tsx'

interface FundStatProps {
  label: string
  /** Nothing until it has come. */
  fen: number | undefined
  prefix?: string
  /** Brings the amount; a tap on one that is missing tries again. */
  load: LoadedValue<void>
  onTap?: () => unknown
  /** Of the amount. */
  className: string
}

/** An amount of the user's money under its name. */
export const FundStatView = observer(function FundStatView(props: FundStatProps) {
  const { label, fen, prefix, load, className } = props
  const isMissing = fen === undefined
  const onTap = isMissing ? () => load.retry() : props.onTap
  return (
    <div className="min-w-0 flex-1">
      <p className="text-xs opacity-70">{label}</p>
      <button
        type="button"
        disabled={!onTap}
        className={`wrap-anywhere mt-2 text-left enabled:active:opacity-60 ${className}`}
        onClick={onTap}
      >
        {isMissing ? (
          <span className="text-base">{load.failure ? '点击重试' : '--'}</span>
        ) : (
          <CountUpText value={fen / 100} decimals={2} prefix={prefix} />
        )}
      </button>
    </div>
  )
})
