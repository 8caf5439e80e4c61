import type { FanOrder } from '#/services/team/BrokerageService.ts'
import type { SortTab } from '#/ui/tabs/sortTabs.ts'

/** The tabs that sort the members: a first tap puts the highest first, a second one the lowest. */
export const memberSortTabs: (SortTab & Pick<FanOrder, 'field'>)[] = [
  { label: '团队', field: 'userCount', codes: [1, 2], upwards: 2 },
  { label: '金额', field: 'price', codes: [3, 4], upwards: 4 },
  { label: '订单', field: 'orderCount', codes: [5, 6], upwards: 6 },
]

export const tabOfSortCode = (code: number) => memberSortTabs.find(({ codes }) => codes.includes(code))

export function memberOrder(code: number): FanOrder | undefined {
  const tab = tabOfSortCode(code)
  return tab && { field: tab.field, order: code === tab.upwards ? 'asc' : 'desc' }
}
