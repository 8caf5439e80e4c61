import type { ReactNode } from 'react'

interface TickerProps {
  /** From `useTicker`. */
  step: number
  lines: ReactNode[]
}

/** One line out of several. With each step the next one moves up into its place; off screen it is not drawn. */
export function Ticker({ step, lines }: TickerProps) {
  const steps = step === 0 ? [0] : [step - 1, step]
  return (
    <div className="relative h-full overflow-clip [content-visibility:auto]">
      {steps.map((shown) => (
        <div
          key={shown}
          aria-hidden={shown !== step}
          className={`absolute inset-0 transition-transform duration-500 ease-(--ease-out-cubic) ${shown < step ? '-translate-y-full' : shown > 0 ? 'starting:translate-y-full' : ''}`}
        >
          {lines[shown % lines.length]}
        </div>
      ))}
    </div>
  )
}
