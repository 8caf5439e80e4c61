/** The day on which a coupon begins or ends: its time comes as a text, or in seconds. */
export function couponDay(time = ''): string {
  if (!/^\d+$/.test(time)) return time.split(' ')[0] ?? ''
  return new Date(Number(time) * 1000).toLocaleDateString('zh-CN', {
    dateStyle: 'long',
    timeZone: 'Asia/Shanghai',
  })
}
