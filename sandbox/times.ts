/** In milliseconds. */
export const minute = 60_000
export const hour = 60 * minute
export const day = 24 * hour

/** A moment as the clocks in China have it, such as 2026-03-08 20:00:00. */
export const timeText = (time: number) =>
  new Date(time + 8 * hour).toISOString().slice(0, 19).replace('T', ' ')

/** The date in China. */
export const dayOf = (time: number) => timeText(time).slice(0, 10)

export const isYesterday = (time: number) => dayOf(time) === dayOf(Date.now() - day)
