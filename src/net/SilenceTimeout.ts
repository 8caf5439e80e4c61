/** Aborts its signal when a request stands still for too long. */
export class SilenceTimeout {
  readonly #end = new AbortController()
  #timer: ReturnType<typeof setTimeout> | undefined

  get signal() {
    return this.#end.signal
  }

  /** Call it whenever something has arrived. After so many milliseconds without another call the signal aborts. */
  wait(longest: number) {
    clearTimeout(this.#timer)
    this.#timer = setTimeout(() => this.#end.abort(), longest)
  }

  stop() {
    clearTimeout(this.#timer)
  }
}
