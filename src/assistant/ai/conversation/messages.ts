import { makeAutoObservable, observableRef } from 'mobx'
import type { Position } from '#/bridge/location.ts'
import type { Answer } from './Answer.ts'

/** Each message stays the same object, so that an answer which arrives late finds it wherever it stands by then. */
export type Message = Question | Answer | PositionRequest | Notice

export class Question {
  readonly kind = 'question'
  readonly text: string
  /** Where the user is, for a question about what lies near them; null when that is not known. */
  position: Position | null | undefined
  /** A long one shows a single line until the user opens it. */
  isOpen = false

  constructor(text: string) {
    this.text = text
    makeAutoObservable(this, { position: observableRef })
  }
}

/** Stands in place of the answer until the user decides whether to share their position. */
export class PositionRequest {
  readonly kind = 'positionRequest'
  readonly question: Question

  constructor(question: Question) {
    this.question = question
  }
}

/** A remark by the application itself, which the server doesn't know of. */
export class Notice {
  readonly kind = 'notice'
  readonly text: string

  constructor(text: string) {
    this.text = text
  }
}
