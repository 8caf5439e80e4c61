import { useState } from 'react'
import { Icon } from '#/ui/icons/Icon.tsx'
import { fade } from '#/ui/style/colours.ts'
import { defaultSortTabs, distanceSortTabs, nextSortCode, type SortTab } from './sortTabs.ts'

interface SortBarProps {
  onSortChanged: (code: number) => void
}

/** Popularity, distance, sales and price: for goods near the user. */
export function GoodsSortBar(props: SortBarProps) {
  return <SortBar tabs={distanceSortTabs} {...props} />
}

export function DefaultSortBar(props: SortBarProps) {
  return <SortBar tabs={defaultSortTabs} {...props} />
}

function SortBar({ tabs, onSortChanged }: SortBarProps & { tabs: SortTab[] }) {
  const [selected, setSelected] = useState(tabs[0])
  const [code, setCode] = useState(0)

  const select = (tab: SortTab) => {
    const next = nextSortCode(tab, code)
    setSelected(tab)
    setCode(next)
    onSortChanged(next)
  }

  return (
    <div className="flex shrink-0 pr-2 pl-3">
      {tabs.map((tab) => (
        <button
          key={tab.label}
          type="button"
          aria-pressed={tab === selected}
          className="flex flex-1 items-center justify-center pt-2 pb-3 text-xs font-medium text-text/45 aria-pressed:text-main"
          onClick={() => select(tab)}
        >
          {tab.label}
          {tab.upwards !== undefined && (
            <SortArrows selected={tab === selected} upActive={code === tab.upwards} />
          )}
        </button>
      ))}
    </div>
  )
}

function SortArrows({ selected, upActive }: { selected: boolean; upActive: boolean }) {
  const colour = (active: boolean) => {
    if (!selected) return 'var(--faint)'
    return active ? 'var(--main)' : fade('var(--main)', 0.25)
  }
  return (
    <span className="relative size-4">
      <Icon name="dropUp" size={14} colour={colour(upActive)} className="absolute top-0" />
      <Icon name="dropDown" size={14} colour={colour(!upActive)} className="absolute top-[5px]" />
    </span>
  )
}
