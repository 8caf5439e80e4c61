import { getAccessToken, isTokenPresent } from '#/store/session.ts'

/**
 * Loads data of the signed-in user and shows it. A late reply never replaces newer data, nor the data of another
 * session. For guests nothing is requested.
 */
export class SessionLoad<Data> {
  #lastTurn = 0
  #shownTurn = 0
  readonly #load: () => Promise<Data>
  readonly #show: (data: Data) => void

  constructor(load: () => Promise<Data>, show: (data: Data) => void) {
    this.#load = load
    this.#show = show
  }

  /** Returns what has come, be it late. */
  async run(): Promise<Data | undefined> {
    const token = await getAccessToken()
    if (!token) return undefined
    const turn = ++this.#lastTurn
    const data = await this.#load()
    if (!isTokenPresent(token)) return undefined
    if (turn >= this.#shownTurn) {
      this.#shownTurn = turn
      this.#show(data)
    }
    return data
  }

  /** After a change, the replies to all earlier requests are late. */
  dropRunning() {
    this.#shownTurn = ++this.#lastTurn
  }
}
