import { makeAutoObservable } from 'mobx'
import { repeat } from '#/lib/timers.ts'
import { keepTryingNewest } from '#/net/keepTrying.ts'
import { NewestLoad } from '#/net/NewestLoad.ts'
import { onConnected } from '#/net/onConnected.ts'
import { isRefusal, type RequestFailure } from '#/net/RequestFailure.ts'
import { type KefuMessagePage, kefuService } from '#/services/assistant/KefuService.ts'
import { readKefuFrame } from '#/services/assistant/kefuFrames.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { leadToLogin } from '#/ui/leadToLogin.ts'
import { showToast } from '#/ui/showToast.tsx'
import { isMine, KefuMessages, type ShownMessage } from './KefuMessages.ts'
import { KefuSocketClient } from './KefuSocketClient.ts'
import { ReadingPlace } from './ReadingPlace.ts'

/** How often the newest messages are asked for while no connection brings them, or after they could not be loaded. */
const askEvery = 10_000

export class KefuChatPageState {
  readonly messages = new KefuMessages()
  readonly place = new ReadingPlace()
  readonly socket: KefuSocketClient
  /** Why the messages could not be loaded. */
  failure: RequestFailure | undefined
  isLoaded = false
  /** From where older messages are listed; undefined when there are none. */
  cursor: KefuMessagePage['cursor']

  readonly #closed: AbortSignal
  readonly #newest = new NewestLoad()
  readonly #older = new NewestLoad()
  readonly #catchUp: () => Promise<KefuMessagePage>

  constructor(closed: AbortSignal) {
    this.#closed = closed
    this.socket = new KefuSocketClient(
      {
        address: kefuService.customerServiceSocketUrl,
        // What was said while there was no connection has to be loaded.
        onOpen: () => void this.refresh(),
        onFrame: (frame) => this.handleFrame(frame),
      },
      closed,
    )
    this.#catchUp = keepTryingNewest(() => this.fetchNewest(), closed)
    makeAutoObservable(this, {}, { autoBind: true })
  }

  get status(): 'loading' | 'failed' | 'empty' | 'ready' {
    if (this.messages.list.length > 0) return 'ready'
    if (this.failure) return 'failed'
    return this.isLoaded ? 'empty' : 'loading'
  }

  start() {
    void this.refresh()
    this.socket.start()
    userRefreshNotifier.onChange(this.#closed, () => this.retry())
    this.#closed.addEventListener(
      'abort',
      onConnected(() => this.socket.restart()),
    )
    repeat(this.#closed, askEvery, () => {
      const isBehind = this.socket.isLost || (this.failure && this.socket.status !== 'idle')
      if (isBehind && !this.#newest.running && !document.hidden) void this.refresh()
    })
  }

  /** Tries again, and goes on when the user comes back to the chat. */
  retry(): Promise<boolean> {
    this.socket.restart()
    this.failure = undefined
    return this.refresh()
  }

  loadOlder(): Promise<boolean> {
    if (!this.isLoaded) return this.refresh()
    return this.#older.run(
      () => kefuService.fetchKefuMessages(this.cursor),
      ({ messages, cursor }) => {
        this.messages.addListed(messages)
        this.cursor = cursor
      },
      { failure: undefined },
    )
  }

  send(contentType: number, content: object) {
    const message = this.messages.addOwn(contentType, JSON.stringify(content))
    this.place.goToEnd()
    void this.deliver(message)
  }

  async deliver(message: ShownMessage) {
    const isRepeated = message.sentAfter !== undefined
    this.messages.noteSending(message)
    try {
      // The reply to the last try may have got lost.
      if (isRepeated) await this.catchUpOnce()
      if (message.id === undefined) await this.sendNow(message)
    } catch (error) {
      // A list that was loaded meanwhile holds the message, so it has arrived.
      if (message.id !== undefined) return
      message.status = 'failed'
      // In its usual place the toast would cover the message.
      if (!this.#closed.aborted && !(await leadToLogin(error)))
        showToast('消息发送失败，点击红色图标重试', 'var(--main)', 'center')
      // Without a reply, only the list shows whether the message has arrived all the same.
      if (message.sentAfter !== undefined) void this.refresh()
    }
  }

  private async sendNow(message: ShownMessage) {
    try {
      await kefuService.sendKefuMessage(message.contentType, message.content)
      message.status = 'sent'
    } catch (error) {
      if (isRefusal(error)) message.sentAfter = undefined
      throw error
    }
  }

  private async catchUpOnce() {
    const { messages } = await this.fetchNewest()
    this.take(() => this.messages.addListed(messages))
  }

  /** Loads the newest messages. After the first load it tries until it succeeds. */
  private refresh(): Promise<boolean> {
    return this.#newest.run(
      this.isLoaded ? this.#catchUp : () => this.fetchNewest(),
      ({ messages, cursor }) => {
        this.take(() => this.messages.addListed(messages))
        if (!this.isLoaded) this.cursor = cursor
        this.isLoaded = true
      },
      this,
    )
  }

  /** Loads pages until one holds a message that is shown already, so that none is missing in between. */
  private async fetchNewest(): Promise<KefuMessagePage> {
    const page = await kefuService.fetchKefuMessages()
    while (this.isLoaded && page.cursor && !page.messages.some((message) => this.messages.find(message))) {
      const { messages, cursor } = await kefuService.fetchKefuMessages(page.cursor)
      page.messages.push(...messages)
      page.cursor = cursor
    }
    return page
  }

  private handleFrame(frame: Record<string, unknown>) {
    const message = readKefuFrame(frame)
    if (message === 'read') this.messages.markOwnRead()
    else if (message && !isMine(message)) this.take(() => this.messages.addReceived(message))
    // The user's own messages are shown since they were written, unless this page has only opened after that.
    else if (message && !this.messages.list.some(({ content }) => content === message.content))
      void this.refresh()
  }

  private take(add: () => void) {
    const last = this.messages.list.at(-1)
    add()
    if (this.messages.list.at(-1) !== last) this.place.noteNewMessage()
  }
}
