import type { ReactNode } from 'react'

interface BalanceCardProps {
  colours?: string
  children: ReactNode
}

/** The coloured card with a balance at the top of a page. */
export function BalanceCard({ colours = 'from-main to-main/70 text-on-main', children }: BalanceCardProps) {
  return (
    <div className={`m-3 flex shrink-0 items-stretch rounded-2xl bg-linear-to-r py-4 ${colours}`}>
      {children}
    </div>
  )
}
