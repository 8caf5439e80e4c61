import { makeAutoObservable } from 'mobx'

/** Where in the chat the user is reading. */
export class ReadingPlace {
  isAtEnd = true
  /** Something was said while the user was reading further up. */
  hasNewMessage = false
  /** Counts how often the list has been sent to its end. */
  callsToEnd = 0

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true })
  }

  goToEnd() {
    this.callsToEnd++
  }

  noteEnd(isInSight: boolean) {
    this.isAtEnd = isInSight
    if (isInSight) this.hasNewMessage = false
  }

  noteNewMessage() {
    if (!this.isAtEnd) this.hasNewMessage = true
  }
}
