import { makeAutoObservable } from 'mobx'
import { appLog } from '#/net/appLog.ts'
import { KefuConnection } from './KefuConnection.ts'

const pause = 3000
const mostAttempts = 10

interface Chat {
  /** Asked for anew with each attempt, since it carries the token; "" for a guest. */
  address: () => Promise<string>
  onOpen: () => void
  onFrame: (frame: Record<string, unknown>) => void
}

/** Brings the agent's messages for as long as the chat is open, and connects again when that breaks off. */
export class KefuSocketClient {
  /** `idle`: there is nobody to connect. */
  status: 'idle' | 'connecting' | 'open' | 'reconnecting' | 'givenUp' = 'idle'
  /** Whether there has been a connection since the start, or since the client last gave up. */
  private hasOpened = false

  readonly #chat: Chat
  readonly #closed: AbortSignal
  #connection: KefuConnection | undefined
  /** Since the server last sent something. */
  #attempts = 0
  #nextAttempt: ReturnType<typeof setTimeout> | undefined

  constructor(chat: Chat, closed: AbortSignal) {
    this.#chat = chat
    this.#closed = closed
    makeAutoObservable(this)
    closed.addEventListener('abort', () => {
      clearTimeout(this.#nextAttempt)
      this.#connection?.close()
    })
  }

  get isLost() {
    return this.status === 'reconnecting' || this.status === 'givenUp'
  }

  /**
   * Whether the user has to wait for the connection before they can write. Where none has ever opened they need not: a
   * server may refuse every connection and take messages all the same.
   */
  get isAwaited() {
    return this.status === 'reconnecting' && this.hasOpened
  }

  start() {
    this.status = 'connecting'
    void this.connect()
  }

  /** Begins anew after the last attempt, and for a guest who may have logged in. */
  restart() {
    if (this.status === 'idle') return this.start()
    if (this.status !== 'givenUp') return
    this.status = 'reconnecting'
    this.#attempts = 0
    void this.connect()
  }

  private async connect() {
    const address = await this.#chat.address()
    if (this.#closed.aborted) return
    if (!address) {
      this.status = 'idle'
      return
    }
    try {
      this.#connection = new KefuConnection(address, {
        onOpen: () => this.open(),
        onActivity: () => {
          this.#attempts = 0
        },
        onFrame: this.#chat.onFrame,
        onEnd: () => this.lose(),
      })
    } catch {
      // The error would name the address, and with it the token.
      this.lose()
    }
  }

  private open() {
    appLog('WebSocket 连接成功')
    this.status = 'open'
    this.hasOpened = true
    this.#chat.onOpen()
  }

  private lose() {
    if (this.#attempts === mostAttempts) {
      appLog(`WebSocket 达到最大重连次数 ${mostAttempts}`)
      this.status = 'givenUp'
      this.hasOpened = false
      return
    }
    this.#attempts++
    this.status = 'reconnecting'
    appLog(`WebSocket ${pause / 1000}秒后第${this.#attempts}次重连`)
    this.#nextAttempt = setTimeout(() => this.connect(), pause)
  }
}
