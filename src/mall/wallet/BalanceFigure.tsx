import type { ReactNode } from 'react'

interface BalanceFigureProps {
  label: string
  fontSize: number
  children: ReactNode
}

/** How much the user has of something, in large figures. */
export function BalanceFigure({ label, fontSize, children }: BalanceFigureProps) {
  return (
    <div className="min-w-0 px-5">
      <p className="text-[13px]">{label}</p>
      <p className="mt-1 font-bold tabular-nums" style={{ fontSize }}>
        {children}
      </p>
    </div>
  )
}
