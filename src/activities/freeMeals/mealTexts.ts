import { signupStatus } from '#/services/activities/BaodanService.ts'

const states: Record<number, [text: string, colour: string]> = {
  [signupStatus.ordered]: ['已下单', 'var(--main)'],
  [signupStatus.cancelled]: ['已取消', 'var(--muted)'],
  [signupStatus.done]: ['已完成', '#4caf50'],
}

/** What has become of a sign-up that leaves nothing to order. */
export function signupState(status = -1) {
  return states[status] ?? ['未知', 'var(--muted)']
}

/** Also when the server doesn't say. */
export function needsReview(planActivityType: string): boolean {
  return planActivityType === '1' || planActivityType === ''
}

/** The most that is paid back, in whole yuan: 1250 fen → 13 */
export function roundCap(userMaxCommission = 0): string {
  return String(Math.round(userMaxCommission / 100))
}

/** The share that is paid back, in percent: 550 → 5.5 */
export function shareText(userRatio = 0): string {
  return (Math.round(userRatio / 10) / 10).toFixed(1)
}
