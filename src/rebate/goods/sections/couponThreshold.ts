/** What one has to spend for a coupon: 99 of "满99减20", of "99" as well; 0 when there is no such limit. */
export function couponThreshold(limit = ''): number {
  const amount = limit.includes('满') ? limit.slice(1).split('减')[0] : limit
  return Number(amount) || 0
}
