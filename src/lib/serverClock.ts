/** By how many milliseconds the server's clock is ahead of the phone's. */
let lead = 0

/** The present moment by the server's clock. The server's times are compared with it: the phone's may be wrong. */
export function serverNow(): number {
  return Date.now() + lead
}

/**
 * Sets the clock by the headers of a reply: its `Date` is the second in which the server has answered what was sent at
 * `sentAt`. A reply that a cache has had for some time, as its `Age` says, tells nothing about now. A clock that may be
 * right stays as it is.
 */
export function setServerClock(headers: string, sentAt: number) {
  const second = Date.parse(/^date: *(.+)/im.exec(headers)?.[1] ?? '')
  if (Number.isNaN(second) || /^age: *0*[1-9]/im.test(headers)) return
  const [least, most] = [second - Date.now(), second + 1000 - sentAt]
  lead = Math.max(Math.min(lead, most), least)
}
