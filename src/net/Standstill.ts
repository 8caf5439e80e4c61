/** Aborts its signal when for so long nothing has been heard. */
export class Standstill {
  private readonly end = new AbortController()
  private timer: ReturnType<typeof setTimeout> | undefined

  get signal() {
    return this.end.signal
  }

  /** From now on so many milliseconds may pass until it is called again. */
  wait(longest: number) {
    clearTimeout(this.timer)
    this.timer = setTimeout(() => this.end.abort(), longest)
  }

  stop() {
    clearTimeout(this.timer)
  }
}
