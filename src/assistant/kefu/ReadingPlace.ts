import { makeAutoObservable } from 'mobx'

/** Where in the talk the user reads. */
export class ReadingPlace {
  isAtEnd = true
  /** Something was said while the user was reading further up. */
  hasNews = false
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
    if (isInSight) this.hasNews = false
  }

  noteNews() {
    if (!this.isAtEnd) this.hasNews = true
  }
}
