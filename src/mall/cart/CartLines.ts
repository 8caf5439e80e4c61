import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { keepTrying } from '#/net/keepTrying.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { failureText, isRefusal, RequestFailure } from '#/net/RequestFailure.ts'
import { type CartLine, cartService } from '#/services/mall/CartService.ts'
import { getAccessToken } from '#/store/session.ts'
import { leadToLogin } from '#/ui/leadToLogin.ts'
import { showToast } from '#/ui/showToast.tsx'
import { applyChange, type CartChange, replaces } from './cartChanges.ts'

/**
 * The cart of one user. Changes show at once and are sent one after the other; of quick taps only the last is
 * sent. A change that the server refuses is undone.
 */
export class CartLines {
  readonly #loaded = new LoadedValue(() => this.fetch())
  /** The changes that the server has not confirmed yet; the first one is being sent. */
  private changes: CartChange[] = []
  #sending: Promise<boolean> | undefined
  /** How many requests for the list are running. */
  #loads = 0
  #catchingUp: Promise<void> | undefined
  readonly #ended = new AbortController()
  private isGuest = false

  constructor() {
    makeAutoObservable<this, 'changes'>(this, { changes: observableRef })
  }

  get lines(): CartLine[] {
    return this.changes.reduce(applyChange, this.#loaded.value ?? [])
  }

  /** 'empty' for guests, but never after a failure. */
  get status() {
    if (this.isGuest) return 'empty'
    return this.#loaded.status === 'ready' && this.lines.length === 0 ? 'empty' : this.#loaded.status
  }

  get failure() {
    return this.#loaded.failure
  }

  async load(): Promise<boolean> {
    const hasCome = await this.refresh()
    if (!hasCome && this.#loaded.value) this.#catchingUp ??= this.catchUp()
    return hasCome
  }

  /** Tries again after a failure that left nothing to show. */
  retry(): Promise<boolean> {
    return this.#loaded.retry()
  }

  /** Takes out what has been ordered, and loads: until the list has come, it could be ordered again. */
  takeOut(ids: number[]) {
    const { value } = this.#loaded
    if (value) this.#loaded.settle(value.filter(({ id }) => !ids.includes(id)))
    void this.load()
  }

  change(change: CartChange) {
    const [sent, ...waiting] = this.changes
    const others = waiting.filter((earlier) => !replaces(change, earlier))
    this.changes = sent ? [sent, ...others, change] : [change]
    this.#sending ??= this.sendChanges()
  }

  /** Waits until all changes are sent. Returns false if the server has refused one. */
  async settle(): Promise<boolean> {
    return (await this.#sending) ?? true
  }

  /** Called when the user has logged out: nothing more is sent. */
  end() {
    this.changes = []
    this.#ended.abort()
  }

  private async refresh(): Promise<boolean> {
    this.#loads++
    const hasCome = await this.#loaded.refresh()
    this.#loads--
    return hasCome
  }

  /** Keeps loading after a failure while the page shows the old list, which has no retry button. */
  private async catchUp() {
    const load = async () => {
      if (!(await this.refresh())) throw new RequestFailure()
    }
    await keepTrying(load, this.#ended.signal).catch(() => {})
    this.#catchingUp = undefined
  }

  private drop(change: CartChange) {
    this.changes = this.changes.filter((other) => other !== change)
  }

  private async fetch() {
    const isGuest = !(await getAccessToken())
    this.isGuest = isGuest
    return isGuest ? undefined : cartService.fetchCartList()
  }

  private async sendChanges(): Promise<boolean> {
    let isAgreed = true
    for (let [change] = this.changes; change; [change] = this.changes) {
      if (!(await this.send(change))) isAgreed = false
    }
    this.#sending = undefined
    return isAgreed
  }

  private async send(change: CartChange): Promise<boolean> {
    try {
      await change.send()
      runInAction(() => {
        this.#loaded.value = applyChange(this.#loaded.value ?? [], change)
        this.drop(change)
      })
      // A list that is loading may have been made before the change.
      if (this.#loads > 0) void this.load()
      return true
    } catch (error) {
      if (!this.changes.includes(change)) return false
      const isReplaced = this.changes.some((later) => later !== change && replaces(later, change))
      if (!isReplaced && !(await leadToLogin(error))) showToast(failureText(error, '操作失败'))
      const load = this.load()
      // Without a reply the change may have been made, so the loaded list decides.
      if (!isRefusal(error)) await load
      this.drop(change)
      return isReplaced
    }
  }
}
