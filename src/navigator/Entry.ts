import { makeObservable, observable } from 'mobx'
import type { ReactNode } from 'react'

/** What a page is opened with. It lives in memory only: it may hold functions, views and tokens. */
export type RouteArguments = Record<string, unknown>

/** How a page comes and goes. A see-through entry animates itself. */
type Transition = 'slide' | 'fade' | 'grow' | 'none'

export interface EntryOptions {
  name?: string
  args?: RouteArguments
  /** The page below stays in sight: dialogs, sheets, the loading layer. */
  seeThrough?: boolean
  /** The page below keeps the focus, and the phone its keyboard: for what is gone in a moment. */
  leavesFocus?: boolean
  /** Whatever opens later lies below it, and only its own view closes it. */
  staysOnTop?: boolean
  transition?: Transition
  /** Where a page that grows comes from: the CSS transform that lays it over that place. */
  growsFrom?: string
  /** The address that opened this page, kept so that a reload opens it again. */
  address?: string
}

/** One page, dialog, sheet or loading layer on the stack. */
export class Entry<Result = unknown> {
  static #lastId = 0

  readonly id = ++Entry.#lastId
  readonly name: string | undefined
  readonly args: RouteArguments
  readonly view: ReactNode
  readonly seeThrough: boolean
  readonly leavesFocus: boolean
  readonly staysOnTop: boolean
  readonly transition: Transition
  readonly growsFrom: string | undefined
  readonly address: string | undefined
  /** The result with which the entry closed, if it had one. */
  readonly closed: Promise<Result | undefined>
  /** Its way in is over: a page hides what lies below from now on. */
  arrived = false
  /** Closed, but still on screen until it has moved out. */
  leaving = false

  readonly #backHandlers: (() => boolean)[] = []
  #finish: (result: Result | undefined) => void = () => {}

  constructor(view: ReactNode, options: EntryOptions = {}) {
    this.view = view
    this.name = options.name
    this.args = options.args ?? {}
    this.seeThrough = options.seeThrough ?? false
    this.leavesFocus = options.leavesFocus ?? false
    this.staysOnTop = options.staysOnTop ?? false
    this.transition = options.transition ?? (this.seeThrough ? 'none' : 'slide')
    this.growsFrom = options.growsFrom
    this.address = options.address
    this.closed = new Promise((resolve) => {
      this.#finish = resolve
    })
    makeObservable(this, { arrived: observable, leaving: observable })
  }

  settle(result: Result | undefined) {
    this.#finish(result)
  }

  /** The newest handler is asked first; one that returns true has dealt with the back key. */
  handlesBack(): boolean {
    return this.#backHandlers.findLast((handler) => handler()) !== undefined
  }

  onBack(handler: () => boolean): () => void {
    this.#backHandlers.push(handler)
    return () => {
      this.#backHandlers.splice(this.#backHandlers.indexOf(handler), 1)
    }
  }
}
