import type { ReactNode } from 'react'
import type { Fan } from '#/services/team/promoters.ts'
import { BuildNameInitialAvatar } from '#/ui/picture/BuildNameInitialAvatar.tsx'
import { nameOfFan } from './fanNames.ts'

/** A fan in a list: the picture, and beside it the details that each list passes as children. */
export function FanCard({ fan, children }: { fan: Fan; children: ReactNode }) {
  return (
    <div className="py-1">
      <article className="flex items-center gap-3 rounded-xl bg-surface p-3">
        <BuildNameInitialAvatar name={nameOfFan(fan)} address={fan.avatar} size={56} cornerRadius={12} />
        <div className="min-w-0 flex-1 space-y-1 text-muted text-xs">{children}</div>
      </article>
    </div>
  )
}
