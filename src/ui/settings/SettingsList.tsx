import type { ReactNode } from 'react'

/** The body of a page of grouped rows: `SettingsSection`s with `SettingsTile`s, or cards of its own. */
export function SettingsList({ children }: { children: ReactNode }) {
  return (
    <div className="flex h-full flex-col gap-2.5 overflow-y-auto px-3 pt-2.5 pb-[calc(var(--inset-bottom)+16px)]">
      {children}
    </div>
  )
}
