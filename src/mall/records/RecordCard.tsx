import type { ReactNode } from 'react'
import type { Colour } from '#/ui/style/colours.ts'

interface RecordCardProps {
  /** Such as "订单号：" and the number. */
  number: string
  status: string
  statusColour?: Colour
  onTap: () => void
  /** What can be tapped by itself has to be `relative`, so that it lies above the card's own button. */
  children: ReactNode
}

/** An order or a return in a list. A tap opens it. */
export function RecordCard({ number, status, statusColour = 'var(--main)', ...props }: RecordCardProps) {
  return (
    <article aria-label={number} className="relative mb-3 overflow-hidden rounded-xl bg-surface p-3">
      <button
        type="button"
        aria-label="查看详情"
        className="absolute inset-0 active:bg-fill"
        onClick={props.onTap}
      />
      <header className="flex items-baseline justify-between gap-3 border-line border-b pb-2.5">
        <span className="wrap-anywhere min-w-0 text-muted text-xs">{number}</span>
        <strong
          className="line-clamp-2 max-w-3/5 shrink-0 text-right font-semibold text-[13px]"
          style={{ color: statusColour }}
        >
          {status}
        </strong>
      </header>
      {props.children}
    </article>
  )
}
