/*
 * Lays out the periods that `periodsOf` allows for a category as tabs.
 */
import { TabPagesView } from '#/ui/tabs/TabPagesView.tsx'
import { EarningsPeriodView } from './EarningsPeriodView.tsx'
import { type Earner, type EarningsCategory, periodsOf } from './earningsCategories.ts'

/** The earnings of one category, a tab for each period. */
export function EarningsPeriods({ category, earner }: { category: EarningsCategory; earner: Earner }) {
  // Titles and pages are both mapped from this one array, so a tab's position always matches its
  // page.
  const periods = periodsOf(category)
  return (
    <TabPagesView
      className=""
      tabTitles={periods.map(({ name }) => name)}
      pages={periods.map(({ type }) => (
        <EarningsPeriodView key={type} category={category} earner={earner} type={type} />
      ))}
    />
  )
}
