import { commissionStatus } from '#/services/team/brokerageRecords.ts'

const states: Record<number, { name: string; colourClass: string }> = {
  [commissionStatus.frozen]: { name: '待结算', colourClass: 'text-main' },
  [commissionStatus.settled]: { name: '已结算', colourClass: 'text-success' },
}
const lapsed = { name: '已取消', colourClass: 'text-muted' }

/** How commission with this status stands, and the class for its colour. */
export const commissionState = (status: number) => states[status] ?? lapsed
