export interface SortTab {
  label: string
  /** The code that a tap reports, and the one for the next tap on the same tab. */
  codes: readonly [first: number, second?: number]
  /** The code that sorts upwards; a tab without one has no arrows. */
  upwards?: number
}

export const distanceSortTabs: SortTab[] = [
  { label: '人气', codes: [1] },
  { label: '距离', codes: [3, 4], upwards: 3 },
  { label: '销量', codes: [1, 2], upwards: 2 },
  { label: '价格', codes: [5, 6], upwards: 5 },
]

export const defaultSortTabs: SortTab[] = [
  { label: '综合', codes: [0] },
  { label: '销量', codes: [2] },
  { label: '价格', codes: [4, 5], upwards: 4 },
]

/** All tabs of a bar share one code: "人气" leaves 1 behind, so "销量" after it goes on to 2. */
export function nextSortCode({ codes: [first, second = first] }: SortTab, current: number) {
  return current === first ? second : first
}
