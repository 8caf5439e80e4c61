import type { ReactNode } from 'react'

/** Rows that belong together, on a card of their own. */
export function SettingsSection({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <section>
      {title && <h2 className="px-4 py-2 text-[#999999] text-[13px]">{title}</h2>}
      <div className="divide-y divide-line overflow-hidden rounded-xl bg-surface">{children}</div>
    </section>
  )
}
