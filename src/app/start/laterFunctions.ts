/** Adds what the application calls and older web views lack: the newest of these came with Chromium 126. */

AbortSignal.any ??= (signals) => {
  const ended = new AbortController()
  for (const signal of signals) {
    // A signal that has already ended sends no more events, so its reason is passed on at once.
    // For the others, `ended.signal` takes the remaining listeners away as soon as one has fired.
    if (signal.aborted) ended.abort(signal.reason)
    else signal.addEventListener('abort', () => ended.abort(signal.reason), { signal: ended.signal })
  }
  return ended.signal
}

AbortSignal.timeout ??= (milliseconds) => {
  const ended = new AbortController()
  setTimeout(() => ended.abort(new DOMException('The time is up.', 'TimeoutError')), milliseconds)
  return ended.signal
}

AbortSignal.prototype.throwIfAborted ??= function () {
  if (this.aborted) throw this.reason
}

URL.parse ??= (address, base) => {
  try {
    return new URL(address, base)
  } catch {
    return null
  }
}

Element.prototype.checkVisibility ??= function () {
  return this.getClientRects().length > 0
}

if (!('onscrollend' in window)) {
  const ends = new WeakMap<EventTarget, ReturnType<typeof setTimeout>>()
  const waitForEnd = ({ target }: Event) => {
    if (!target) return
    // Each scroll event puts the end off: events at 0, 60 and 120 ms give one `scrollend` at about
    // 220 ms.
    clearTimeout(ends.get(target))
    ends.set(
      target,
      setTimeout(() => target.dispatchEvent(new Event('scrollend')), 100),
    )
  }
  // Scroll events of elements do not bubble; capturing lets the window see them too.
  addEventListener('scroll', waitForEnd, { capture: true, passive: true })
}
