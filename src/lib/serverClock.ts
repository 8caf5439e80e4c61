/** By how many milliseconds the server's clock is ahead of the phone's. */
let lead = 0

/** The present moment by the server's clock. The server's times are compared with it: the phone's may be wrong. */
export function serverNow(): number {
  return Date.now() + lead
}

/**
 * Sets the clock by the headers of a reply: its `Date` is the second in which the server has answered what was sent at
 * `sentAt`, or, where a cache has had the reply for some time, as many seconds before as its `Age` says. A clock that
 * may be right stays as it is.
 */
export function setServerClock(headers: string, sentAt: number) {
  const date = Date.parse(/^date: *(.+)/im.exec(headers)?.[1] ?? '')
  if (Number.isNaN(date)) return
  const age = Number(/^age: *(\d+)/im.exec(headers)?.[1] ?? 0)
  const second = date + 1000 * age
  const [least, most] = [second - Date.now(), second + 1000 - sentAt]
  lead = Math.max(Math.min(lead, most), least)
}
