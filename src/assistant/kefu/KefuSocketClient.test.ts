/*
 * Drives `KefuSocketClient` through refused, silent and broken connections on fake timers, with a
 * pretended socket in place of the browser's. A test starts a client with `connect`, plays the
 * server through `newest()` and moves the clock with `pass`. The sockets made are collected in one
 * list, so its length tells how many attempts there have been. The shared `token` is read at each
 * attempt, which lets a test log the user in or out between two of them.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { KefuSocketClient } from './KefuSocketClient.ts'

class PretendedSocket extends EventTarget {
  static made: PretendedSocket[] = []
  readonly address: string
  readonly sent: string[] = []
  isClosed = false

  constructor(address: string) {
    super()
    this.address = address
    PretendedSocket.made.push(this)
  }

  send(text: string) {
    this.sent.push(text)
  }

  /** The end of a dead connection is told much later, or never. */
  close() {
    this.isClosed = true
  }

  open = () => this.dispatchEvent(new Event('open'))
  say = (data: unknown) => this.dispatchEvent(new MessageEvent('message', { data }))
  /**
   * Both events come for one failure, and the client must count them as one attempt.
   */
  fail() {
    this.dispatchEvent(new Event('error'))
    this.dispatchEvent(new Event('close'))
  }
}

const newest = () => PretendedSocket.made.at(-1) as PretendedSocket
/**
 * The async variant also lets promises settle, which the client needs: it awaits the address
 * before it makes a socket.
 */
const pass = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds)
const log = vi.spyOn(console, 'debug')
let page: AbortController
let token: string
const onFrame = vi.fn()
const onOpen = vi.fn()

async function connect() {
  const client = new KefuSocketClient(
    { address: async () => token && `ws://shop/${token}`, onFrame, onOpen },
    page.signal,
  )
  client.start()
  await pass(0)
  return client
}

beforeEach(() => {
  vi.useFakeTimers()
  vi.stubGlobal('WebSocket', PretendedSocket)
  vi.clearAllMocks()
  PretendedSocket.made = []
  page = new AbortController()
  token = 'secret'
})

// The abort comes first, while the fake clock that holds a waiting attempt is still in place.
afterEach(() => {
  page.abort()
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

test('a refused opening counts once, ten attempts follow it, and a tap begins anew', async () => {
  const client = await connect()
  // The first socket and ten more make eleven. Opening alone doesn't reset the count, so the odd
  // rounds use up attempts like the even ones.
  for (let attempt = 1; attempt <= 10; attempt++) {
    // Some servers let everybody in and close at once.
    if (attempt % 2) newest().open()
    newest().fail()
    expect(client.status).toBe('reconnecting')
    expect(client.isAwaited).toBe(true)
    await pass(2999)
    expect(PretendedSocket.made).toHaveLength(attempt)
    await pass(1)
    expect(PretendedSocket.made).toHaveLength(attempt + 1)
  }
  newest().fail()
  expect(client.status).toBe('givenUp')
  await pass(60_000)
  expect(PretendedSocket.made).toHaveLength(11)
  token = 'new'
  client.restart()
  // The second tap finds the status `reconnecting` and does nothing, so one socket is added, not
  // two.
  client.restart()
  await pass(0)
  expect(PretendedSocket.made).toHaveLength(12)
  expect(newest().address).toBe('ws://shop/new')
  newest().fail()
  expect(client.status).toBe('reconnecting')
  // Giving up has forgotten the earlier openings, and the twelfth socket never opened.
  expect(client.isAwaited).toBe(false)
})

test('a guest has no connection, until they have logged in', async () => {
  token = ''
  const client = await connect()
  await pass(60_000)
  expect(PretendedSocket.made).toHaveLength(0)
  expect(client.isLost).toBe(false)
  token = 'new'
  client.restart()
  await pass(0)
  expect(PretendedSocket.made).toHaveLength(1)
  token = ''
  newest().fail()
  await pass(60_000)
  expect(PretendedSocket.made).toHaveLength(1)
  expect(client.isLost).toBe(false)
})

test('a connection that stood gives ten attempts again', async () => {
  const client = await connect()
  for (let attempt = 0; attempt < 10; attempt++) {
    newest().fail()
    await pass(3000)
  }
  newest().open()
  expect(client.status).toBe('open')
  // Ten attempts are used up here. This one message sets the count back to 0, without which the
  // next failure would end in `givenUp`.
  newest().say('pong')
  newest().fail()
  expect(client.status).toBe('reconnecting')
  expect(client.isAwaited).toBe(true)
  await pass(3000)
  expect(PretendedSocket.made).toHaveLength(12)
})

test('a server that keeps silent is given up', async () => {
  const client = await connect()
  await pass(5999)
  expect(client.status).toBe('connecting')
  await pass(1)
  expect(newest().isClosed).toBe(true)
  expect(client.status).toBe('reconnecting')
  await pass(3000)
  const socket = newest()
  socket.open()
  await pass(5000)
  expect(socket.sent).toEqual(['ping'])
  // The first ping, 5000 ms after the opening, is answered within 900. The second, at 10000, has
  // no answer by 11000, and the socket is closed.
  await pass(900)
  socket.say('pong')
  await pass(4100)
  expect(socket.sent).toEqual(['ping', 'ping'])
  await pass(1000)
  expect(socket.isClosed).toBe(true)
  expect(client.status).toBe('reconnecting')
  // The late end of a socket already given up must not start a second timer, or there would be
  // four sockets.
  socket.fail()
  await pass(3000)
  expect(PretendedSocket.made).toHaveLength(3)
})

test('only objects reach the chat', async () => {
  await connect()
  newest().open()
  for (const frame of ['pong', 'ping', '[1]', '5', 'null', new Blob(), '{}', '{"type":"a"}'])
    newest().say(frame)
  expect(onFrame.mock.calls).toEqual([[{}], [{ type: 'a' }]])
})

test('a chat that has closed connects no more', async () => {
  await connect()
  newest().fail()
  page.abort()
  await pass(3000)
  expect(PretendedSocket.made).toHaveLength(1)
})

test('the token reaches no log, not even with an address that can not be opened', async () => {
  vi.stubGlobal(
    'WebSocket',
    class {
      constructor(address: string) {
        throw new SyntaxError(address)
      }
    },
  )
  const client = await connect()
  expect(client.status).toBe('reconnecting')
  // Makes sure that something was logged, since an empty log would pass the next line too.
  expect(log).toHaveBeenCalled()
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret')
})
