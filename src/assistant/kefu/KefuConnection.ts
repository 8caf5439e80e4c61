import { isRecord } from '#/lib/json.ts'
import { appLog } from '#/net/appLog.ts'

const opensWithin = 6000
const pingEvery = 5000
const pongWithin = 1000

interface Listener {
  onOpen: () => void
  /** Called with each message. That a connection opens proves little: some servers close it at once to refuse a user. */
  onActivity: () => void
  onFrame: (frame: Record<string, unknown>) => void
  /** Called once, however the connection has failed or ended, but not after `close`. */
  onEnd: () => void
}

/** One connection, given up as soon as the server keeps silent. */
export class KefuConnection {
  readonly #socket: WebSocket
  readonly #listener: Listener
  readonly #life = new AbortController()
  #deadline: ReturnType<typeof setTimeout>
  #heartbeat: ReturnType<typeof setInterval> | undefined

  constructor(address: string, listener: Listener) {
    this.#listener = listener
    this.#socket = new WebSocket(address)
    this.#deadline = setTimeout(() => this.end(), opensWithin)
    const { signal } = this.#life
    this.#socket.addEventListener('open', () => this.open(), { signal })
    this.#socket.addEventListener('message', ({ data }) => this.handleMessage(data), { signal })
    // An error needs no listener: the end always follows it.
    this.#socket.addEventListener('close', () => this.end(), { signal })
  }

  close() {
    this.#life.abort()
    clearTimeout(this.#deadline)
    clearInterval(this.#heartbeat)
    this.#socket.close()
  }

  private open() {
    clearTimeout(this.#deadline)
    this.#heartbeat = setInterval(() => this.ping(), pingEvery)
    this.#listener.onOpen()
  }

  private ping() {
    this.#socket.send('ping')
    this.#deadline = setTimeout(() => this.end(), pongWithin)
  }

  private handleMessage(frame: unknown) {
    this.#listener.onActivity()
    if (frame === 'pong') {
      clearTimeout(this.#deadline)
      return
    }
    try {
      const decoded: unknown = JSON.parse(String(frame))
      if (isRecord(decoded)) this.#listener.onFrame(decoded)
    } catch {
      appLog('WebSocket 消息解析失败')
    }
  }

  private end() {
    this.close()
    this.#listener.onEnd()
  }
}
