import { makeAutoObservable, observableRef } from 'mobx'
import { NewestLoad } from './NewestLoad.ts'
import type { RequestFailure } from './RequestFailure.ts'

/** One thing that a page loads and shows, such as the details of an order; `DataListView` shows it. */
export class LoadedValue<Value> {
  value: Value | undefined
  /** Why the last load has failed. What was there stays. */
  failure: RequestFailure | undefined

  readonly #load: () => Promise<Value>
  readonly #newest = new NewestLoad()

  constructor(load: () => Promise<Value>) {
    this.#load = load
    makeAutoObservable(this, { value: observableRef })
  }

  /** An empty list is empty, and so is null, which says that there is no such thing. */
  get status(): 'loading' | 'failed' | 'empty' | 'ready' {
    const isEmpty = this.value === null || (Array.isArray(this.value) && this.value.length === 0)
    if (this.value !== undefined && !isEmpty) return 'ready'
    if (this.failure) return 'failed'
    return isEmpty ? 'empty' : 'loading'
  }

  /** For `usePageState`: a page that shows nothing else needs no other state. */
  start() {
    void this.refresh()
  }

  /** Sets a value that is certain. A load that is still on its way is ignored: it may bring an older state. */
  settle(value: Value) {
    this.#newest.running = undefined
    this.value = value
  }

  /** Loads the value anew and returns whether it came. */
  refresh(): Promise<boolean> {
    return this.#newest.run(
      this.#load,
      (value) => {
        this.value = value
      },
      this,
    )
  }

  /** Loads anew after a change on the server. Once that is certain, the former value is not shown any longer. */
  async reloadAfter(isChanged: unknown): Promise<boolean> {
    if (await this.refresh()) return true
    if (!isChanged) return false
    this.value = undefined
    return this.retry()
  }

  /** Tries again after a failure that left nothing to show. */
  retry(): Promise<boolean> {
    this.failure = undefined
    return this.refresh()
  }
}
