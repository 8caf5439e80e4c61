import { vi } from 'vitest'
import type { Entry } from '#/navigator/Entry.ts'
import { navigatorContext, pushView } from '#/navigator/stack.ts'
import { apiClient } from '#/net/http.ts'
import { RequestFailure } from '#/net/RequestFailure.ts'
import { clearSession, saveSession } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { getAccessToken } from '#/store/session.ts'
import { phone } from './phone.ts'

/** A request as the server gets it. */
export interface Asked {
  path: string
  // biome-ignore lint/suspicious/noExplicitAny: each path has its own.
  query: any
  // biome-ignore lint/suspicious/noExplicitAny: each path has its own.
  body: any
  token: string
  /** Whether its reply has come back. */
  isAnswered: boolean
  /** The one before had no reply, and the user has not been told so since. */
  isRepeated: boolean
}

/** A small model of the server: what it answers under each path. `refuse` refuses. */
export type Server = Record<string, (asked: Asked) => unknown>

export function refuse(reason: string, code = 1001): never {
  throw Object.assign(new Error(reason), { refusal: { code, success: false, msg: reason } })
}

/** For a page that the user doesn't go back from, as the story goes on there. */
export const stay = () => new Promise<never>(() => {})

/** What the user does, by name. One of them is played at a time; it returns false if it can't be done now. */
export type Taps = Record<string, () => unknown>

interface Elsewhere {
  /** Answers a question that lies over the page; `dialog` has all that it was opened with. Without this the dice do. */
  answer?: (question: string, dialog: Dialog) => unknown
  /** What the user brings back from pages that have opened over it, by name. */
  pages?: Record<string, (page: Entry) => unknown>
}

// biome-ignore lint/suspicious/noExplicitAny: each dialog has its own.
type Dialog = Record<string, any>

/** Waits until every promise that can go on has done so. */
const promises = () => new Promise((resolve) => setImmediate(resolve))

const { userChanges: _, ...untouched } = appGlobals

/** One run: a user, their phone, the network and the server. The seed decides all that happens. */
export class Play {
  readonly log: string[] = []
  /** What went wrong first. */
  problem = ''
  /** From now on every request arrives soon and its reply comes back. */
  isNetworkGood = true
  /** The page that the user is on. They tap it only while nothing lies over it. */
  page!: Entry
  /** A request may reach the server after the application has given it up. What pages show is out of date then. */
  mayArriveLate = false
  /** They are in another app, and can tap nothing here. */
  isAway = false
  server: Server = {}
  /**
   * What changes on the server meanwhile, by name: the user is busy on another phone, the operator changes a price, time
   * runs out. It happens before requests arrive, and ends with the bad weather.
   */
  world: Taps = {}
  /** Runs for each request that goes out. */
  onSend: (asked: Asked) => void = () => {}
  readonly #newest = new Map<string, Asked>()
  /** What the user has answered already, or is about to. */
  readonly #seen = new Set<Entry>()
  #dice: number
  #begun = Date.now()

  constructor(seed: number) {
    this.#dice = Math.imul(seed, 0x9e3779b1)
  }

  /** Nobody else changes anything, so that the page needs no other request to be right. */
  get isAlone() {
    return Object.keys(this.world).length === 0
  }

  /** Between 0 and 1. */
  random(): number {
    this.#dice = (this.#dice + 0x6d2b79f5) | 0
    let mixed = Math.imul(this.#dice ^ (this.#dice >>> 15), this.#dice | 1)
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61)
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }

  chance(share: number) {
    return this.random() < share
  }

  pick<Item>(items: readonly Item[]): Item {
    return items[Math.floor(this.random() * items.length)] as Item
  }

  /** Writes down what happens, up to the first fault. */
  say(text: string) {
    if (!this.problem) this.log.push(`${((Date.now() - this.#begun) / 1000).toFixed(2).padStart(8)}  ${text}`)
  }

  /** Only the shortest run with the same problem is reported; the facts may differ. */
  check(isRight: unknown, problem: string, facts?: unknown) {
    if (isRight) return
    this.say(`WRONG: ${problem} ${facts === undefined ? '' : JSON.stringify(facts)}`)
    this.problem ||= problem
  }

  /** A phone as it comes from the shop, and a server. */
  connect(server: Server) {
    this.server = server
    apiClient.request = (request) => this.#send(request)
    phone.kept.clear()
    phone.toasts.length = 0
    phone.apps = {}
  }

  /** Logs a user in and shows the index page. */
  async begin(server: Server) {
    this.connect({ '/tk/user/get': () => ({ id: 7 }), ...server })
    Object.assign(appGlobals, untouched)
    navigatorContext.entries = []
    navigatorContext.generateRoute = () => null
    this.open('/index')
    void saveSession('token', 3600)
    await this.pass(5000)
    this.log.length = 0
    this.#begun = Date.now()
    this.isNetworkGood = false
  }

  /** Opens a page and returns the signal that aborts when it closes. */
  open(name: string, args: object = {}): AbortSignal {
    const end = new AbortController()
    this.page = pushView(null, { name, args: { ...args } })
    void this.page.closed.then(() => end.abort())
    return end.signal
  }

  /** Lets time pass, with all that happens meanwhile. */
  async pass(milliseconds: number) {
    let isOver = false
    setTimeout(() => {
      isOver = true
    }, milliseconds)
    await promises()
    while (!isOver) {
      vi.advanceTimersToNextTimer()
      await promises()
    }
  }

  /** The user does so many things, quickly or after a while. */
  async act(count: number, taps: Taps, elsewhere: Elsewhere = {}) {
    for (let step = 0; step < count && !this.problem && !this.page.leaving; step++) {
      await this.pass(this.random() * (this.chance(0.2) ? 9000 : 900))
      if (this.isAway || this.page.leaving) continue
      if (navigatorContext.top === this.page) this.#tap(taps)
      else void this.#leave(elsewhere)
    }
  }

  /** The network is good again. Whatever has opened is closed, and all that is on its way arrives. */
  async settle({ answer = () => false, pages }: Elsewhere = {}) {
    this.isNetworkGood = true
    this.say('the network is good from now on')
    for (let round = 0; round < 40; round++) {
      await this.pass(4000)
      const { top } = navigatorContext
      if (top !== this.page && !this.page.leaving) void this.#leave({ answer, pages })
    }
    this.check(!navigatorContext.top?.leavesFocus, 'the loading layer stays')
  }

  /** Leaves nothing for the next run. */
  async end() {
    this.isNetworkGood = true
    for (const entry of navigatorContext.open) navigatorContext.close(entry)
    navigatorContext.top?.settle(undefined)
    await this.pass(70_000)
    void clearSession()
    await this.pass(70_000)
  }

  #tap(taps: Taps) {
    const name = this.pick(Object.keys(taps))
    const { length } = this.log
    this.say(name)
    const done = taps[name]?.()
    if (done === false) this.log.splice(length, 1)
    else Promise.resolve(done).catch((error) => this.check(false, `${name}: ${error?.stack}`))
  }

  async #leave({ answer = () => this.chance(0.7), pages = {} }: Elsewhere) {
    const { top } = navigatorContext
    if (!top || top.leavesFocus || this.#seen.has(top)) return
    this.#seen.add(top)
    const dialog = propsOf(top)
    const what = top.name ?? `${dialog.title ?? ''} ${dialog.message ?? ''}`.trim()
    const given = await (top.seeThrough ? answer(what, dialog) : pages[what]?.(top))
    this.say(`${what || 'a dialog'}: ${JSON.stringify(given)}`)
    if (what.includes('没有收到')) this.#newest.clear()
    navigatorContext.close(top, given)
  }

  async #send({ path, query = {}, body, signal }: Parameters<typeof apiClient.request>[0]): Promise<unknown> {
    const token = await getAccessToken()
    const sent = body instanceof FormData ? body : structuredClone(body)
    const isRepeated = this.#newest.get(path)?.isAnswered === false
    const asked: Asked = { path, query, body: sent, token, isAnswered: false, isRepeated }
    this.#newest.set(path, asked)
    this.say(`  → ${nameOf(asked)}`)
    this.onSend(asked)
    const silence = new Promise<never>((_, reject) => {
      signal?.addEventListener('abort', () => reject(new RequestFailure()))
    })
    const reply = await Promise.race([this.#carry(asked), silence])
    asked.isAnswered = true
    this.say(`  ← ${path}`)
    return reply
  }

  /** What fails at once had no connection. Else the user waits until the application gives up. */
  async #carry(asked: Asked): Promise<unknown> {
    const fate = this.isNetworkGood ? 1 : this.random()
    const isNoticed = this.chance(0.5)
    const getLost = (what: string) => {
      this.say(`  (${what} ${asked.path} is lost)`)
      return isNoticed ? Promise.reject(new RequestFailure()) : new Promise(() => {})
    }
    await this.#travel(this.mayArriveLate)
    while (!this.isAlone && !this.isNetworkGood && this.chance(0.15)) this.#tap(this.world)
    if (fate < 0.08) return getLost('request')
    const reply = fate < 0.12 ? { code: 500, msg: '系统异常' } : this.#serve(asked)
    this.say(`  = ${asked.path} ${'msg' in reply ? reply.msg : ''}`)
    await this.#travel(true)
    return fate > 0.9 && fate < 1 ? getLost('reply to') : reply
  }

  #travel(maySlow: boolean) {
    const isSlow = maySlow && !this.isNetworkGood && this.chance(0.05)
    const time = isSlow ? 3000 + this.random() * 8000 : 10 + this.random() * 400
    return new Promise((resolve) => setTimeout(resolve, time))
  }

  #serve(asked: Asked) {
    const answer = this.server[asked.path]
    this.check(answer, 'asks for what this simulation does not know', asked.path)
    try {
      return { code: 0, success: true, data: structuredClone(answer?.(asked)) }
    } catch (error) {
      const { refusal } = error as { refusal?: object }
      if (refusal) return refusal
      throw error
    }
  }
}

function nameOf({ path, query, body }: Asked) {
  const parts = [query, body].map((part) => JSON.stringify(part)).filter((part) => part && part !== '{}')
  return [path, ...parts].join(' ')
}

/** What is shown in the frame of a dialog. */
function propsOf({ view }: Entry): Dialog {
  return (view as Dialog | null)?.props?.children?.props ?? {}
}
