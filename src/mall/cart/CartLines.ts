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
 * The cart of one user. What the user changes shows at once. The server is told one change after the other, of
 * quick taps only the last, and what it refuses is taken back.
 */
export class CartLines {
  readonly #loaded = new LoadedValue(() => this.fetch())
  /** Those that the server has not agreed to yet; the first one is on its way. */
  private changes: CartChange[] = []
  #telling: Promise<boolean> | undefined
  /** How many lists are on their way. */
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

  /** A guest's cart is empty; one that can't be loaded is not. */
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

  change(change: CartChange) {
    const [sent, ...waiting] = this.changes
    const others = waiting.filter((earlier) => !replaces(change, earlier))
    this.changes = sent ? [sent, ...others, change] : [change]
    this.#telling ??= this.tellServer()
  }

  /** Waits until the server knows of all changes; answers whether it agreed. */
  async settle(): Promise<boolean> {
    return (await this.#telling) ?? true
  }

  /** The user has left: nothing more is said in their name. */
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

  /** What is shown may no longer hold, and nothing tells the user to try again. */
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

  private async tellServer(): Promise<boolean> {
    let isAgreed = true
    for (let [change] = this.changes; change; [change] = this.changes) {
      if (!(await this.tell(change))) isAgreed = false
    }
    this.#telling = undefined
    return isAgreed
  }

  private async tell(change: CartChange): Promise<boolean> {
    try {
      await change.tell()
      runInAction(() => {
        this.#loaded.value = applyChange(this.#loaded.value ?? [], change)
        this.drop(change)
      })
      // A list that is on its way may not know of it yet.
      if (this.#loads > 0) void this.load()
      return true
    } catch (error) {
      if (!this.changes.includes(change)) return false
      const isReplaced = this.changes.some((later) => later !== change && replaces(later, change))
      if (!isReplaced && !(await leadToLogin(error))) showToast(failureText(error))
      const load = this.load()
      // Without a clear answer it may have been done: then the list says what holds.
      if (!isRefusal(error)) await load
      this.drop(change)
      return isReplaced
    }
  }
}
