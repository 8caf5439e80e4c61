/** What calendars and clocks in China show, wherever the phone is: 2026-03-09 08:05:30 */
export function timeInChina(time: Date | number): string {
  return new Date(Number(time) + 8 * 3_600_000).toISOString().slice(0, 19).replace('T', ' ')
}

/** 2026-03-09 */
export const dayInChina = (time: Date | number) => timeInChina(time).slice(0, 10)
