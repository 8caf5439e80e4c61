import { readPrefString, removePref, writePrefString } from '#/store/preferences.ts'
import { userIdKey } from '#/store/session.ts'

/**
 * What the user had before a payment. The phone keeps it until the payment has an answer, also when the application is
 * closed meanwhile.
 */
export class PaymentNote {
  /** It tells of a payment that was noted here, and not before. */
  isOwn = false
  #key = ''
  #hasEarlier = false
  readonly #what: string

  constructor(what: string) {
    this.#what = what
  }

  /** "" if no payment is without an answer. An own note stays with its user, also when their session has ended. */
  async read(): Promise<string> {
    if (this.isOwn) return readPrefString(this.#key)
    // The server may not have said at first who the user is.
    for (const user of ['', await readPrefString(userIdKey)]) {
      this.#key = `unanswered.${this.#what}.${user}`
      const note = await readPrefString(this.#key)
      if (note) return note
    }
    return ''
  }

  async write(before: string) {
    this.#hasEarlier = (await this.read()) !== ''
    this.isOwn = true
    await writePrefString(this.#key, before)
  }

  /** Nothing was paid, for certain. An earlier payment without an answer keeps the note. */
  async takeBack() {
    if (!this.#hasEarlier) await this.forget()
  }

  forget() {
    return removePref(this.#key)
  }
}
