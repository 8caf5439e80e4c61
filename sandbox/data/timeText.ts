/** A moment as the clocks in China have it, such as 2026-03-08 20:00:00. */
export const timeText = (time: number) =>
  new Date(time + 8 * 3_600_000).toISOString().slice(0, 19).replace('T', ' ')
