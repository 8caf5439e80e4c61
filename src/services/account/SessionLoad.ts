import { getAccessToken, isTokenPresent } from '#/store/session.ts'

/**
 * Loads something of the signed-in user anew whenever it may have changed. A late reply never brings back what was
 * before, nor what belongs to another session. Of guests nothing is asked.
 */
export class SessionLoad<Data> {
  private lastTurn = 0
  private shownTurn = 0
  private readonly load: () => Promise<Data>
  private readonly show: (data: Data) => void

  constructor(load: () => Promise<Data>, show: (data: Data) => void) {
    this.load = load
    this.show = show
  }

  async run() {
    const token = await getAccessToken()
    if (!token) return
    const turn = ++this.lastTurn
    const data = await this.load()
    if (!isTokenPresent(token) || turn < this.shownTurn) return
    this.shownTurn = turn
    this.show(data)
  }

  /** After a change, the replies to all earlier requests are late. */
  overtake() {
    this.shownTurn = ++this.lastTurn
  }
}
