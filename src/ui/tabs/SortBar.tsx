/*
 * Draws a row of sort buttons and turns taps into sort codes. Both exported bars pass their tabs
 * to the same view and get the next code from `nextSortCode`; they differ in who holds the state.
 * One keeps tab and code itself and only reports changes, the other derives the tab from the code
 * it is given, so it changes only when its parent passes a new code.
 */
import { useState } from 'react'
import { Icon } from '#/ui/icons/Icon.tsx'
import { fade } from '#/ui/style/colours.ts'
import { defaultSortTabs, distanceSortTabs, nextSortCode, type SortTab } from './sortTabs.ts'

interface SortBarProps {
  onSortChanged: (code: number) => void
}

/** Popularity, distance, sales and price: for goods near the user. It keeps the order itself. */
export function GoodsSortBar({ onSortChanged }: SortBarProps) {
  // The tab is kept beside the code because code 1 belongs to both "人气" and "销量" and can't tell
  // which was tapped.
  const [selected, setSelected] = useState(distanceSortTabs[0])
  // No distance tab has code 0, so the first tap on any of them reports its first code, such as 5
  // for "价格".
  const [sortCode, setSortCode] = useState(0)

  const select = (tab: SortTab) => {
    const next = nextSortCode(tab, sortCode)
    setSelected(tab)
    setSortCode(next)
    onSortChanged(next)
  }

  return <SortBar tabs={distanceSortTabs} selected={selected} sortCode={sortCode} onSelect={select} />
}

/** For all other goods. The page keeps the order. */
export function DefaultSortBar({ sortCode, onSortChanged }: SortBarProps & { sortCode: number }) {
  // Here no two tabs share a code, so 5 can only mean "价格"; a code that no tab lists leaves all
  // unmarked.
  return (
    <SortBar
      tabs={defaultSortTabs}
      selected={defaultSortTabs.find(({ codes }) => codes.includes(sortCode))}
      sortCode={sortCode}
      onSelect={(tab) => onSortChanged(nextSortCode(tab, sortCode))}
    />
  )
}

interface SortBarViewProps {
  tabs: SortTab[]
  selected: SortTab | undefined
  sortCode: number
  onSelect: (tab: SortTab) => void
}

/** Orders of a list; the page keeps which one is chosen. */
export function SortBar({ tabs, selected, sortCode, onSelect }: SortBarViewProps) {
  return (
    <div className="flex shrink-0 pr-2 pl-3">
      {tabs.map((tab) => (
        <BuildSortBarTab
          key={tab.label}
          tab={tab}
          selected={tab === selected}
          sortCode={sortCode}
          onTap={() => onSelect(tab)}
        />
      ))}
    </div>
  )
}

interface SortBarTabProps {
  tab: SortTab
  selected: boolean
  sortCode: number
  onTap: () => void
}

function BuildSortBarTab({ tab, selected, sortCode, onTap }: SortBarTabProps) {
  return (
    <button
      type="button"
      aria-pressed={selected}
      className="finger-sized flex flex-1 items-center justify-center pt-2 pb-3 text-xs font-medium text-muted aria-pressed:text-main"
      onClick={onTap}
    >
      {tab.label}
      {tab.upwards !== undefined && (
        <BuildSortArrows selected={selected} upActive={sortCode === tab.upwards} />
      )}
    </button>
  )
}

function BuildSortArrows({ selected, upActive }: { selected: boolean; upActive: boolean }) {
  const colour = (active: boolean) => {
    // Must come first: another tab's code would otherwise light an arrow here too.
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
