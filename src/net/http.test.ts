/*
 * Sends real requests through the helpers of `http.ts` to a small Node.js server on a local port.
 * A test puts the reply into `answer`, asks, and then reads in `received` what reached the server.
 * `XMLHttpRequest`, which Node.js lacks, is replaced by a class that goes through `fetch`. The
 * tests share `answer`, `received`, the address in `apiClient` and the session given to
 * `sendTokenOf`, so they have to run one after another.
 */
import { createCipheriv } from 'node:crypto'
import { createServer, type IncomingMessage } from 'node:http'
import type { AddressInfo } from 'node:net'
import { afterAll, beforeAll, expect, onTestFinished, test, vi } from 'vitest'
import { settings } from '#/settings.ts'
import { apiClient, apiDelete, apiGet, apiPost, apiPut, sendTokenOf } from './http.ts'
import { failureText } from './RequestFailure.ts'
import { listOf, maybe, needed, record, text } from './schema.ts'

/** What the application needs of a browser's requests, over those of Node.js. */
vi.stubGlobal(
  'XMLHttpRequest',
  class {
    /**
     * Handlers may be set here, but nothing in this class calls them: no upload reports progress.
     */
    upload = {}
    status = 0
    responseText = ''
    /**
     * Empty handlers, so that `send` and `abort` can call them even where none has been set.
     */
    onload() {}
    onerror() {}
    onabort() {}
    private sent: RequestInit & { headers: Record<string, string> } = { headers: {} }
    private url = ''
    private replyHeaders = ''
    private readonly end = new AbortController()

    open(method: string, url: string) {
      // The signal ties the later `fetch` to `abort()`.
      Object.assign(this.sent, { method: method.toUpperCase(), signal: this.end.signal })
      this.url = url
    }
    setRequestHeader(name: string, value: string) {
      this.sent.headers[name] = value
    }
    getAllResponseHeaders() {
      return this.replyHeaders
    }
    /**
     * A `fetch` still under way rejects through the signal, so `onerror` follows `onabort` a
     * little later.
     */
    abort() {
      this.end.abort()
      this.onabort()
    }
    async send(body?: string) {
      try {
        // `fetch` throws when a GET has a body, even an empty one, and that would end in
        // `onerror`. `encodeBody` therefore has to give undefined for a GET.
        const reply = await fetch(this.url, { ...this.sent, body })
        // One "name: value" on each line, parted by CRLF, the form in which a browser hands them
        // over.
        this.replyHeaders = [...reply.headers].map((header) => header.join(': ')).join('\r\n')
        this.responseText = await reply.text()
        this.status = reply.status
        // Comes last: a handler finds headers, text and status already filled in.
        this.onload()
      } catch {
        this.onerror()
      }
    }
  },
)

let received: { method?: string; url?: string; headers: IncomingMessage['headers']; body: string }
/**
 * `after` delays the reply by so many milliseconds. Without a status it is 200.
 */
let answer: { status?: number; headers?: Record<string, string>; body: string; after?: number }

const server = createServer(async (request, response) => {
  let body = ''
  for await (const part of request) body += part
  // Set once the whole body has arrived and before the reply goes out, so a test that has awaited
  // its request finds it here.
  received = { method: request.method, url: request.url, headers: request.headers, body }
  setTimeout(() => {
    // The headers of `answer` come last and win, but only under the same spelling: the spread
    // tells `Content-Type` from `content-type`.
    response.writeHead(answer.status ?? 200, { 'Content-Type': 'application/json', ...answer.headers })
    response.end(answer.body)
  }, answer.after ?? 0)
})

beforeAll(async () => {
  // Port 0 lets the system choose a free port, which is known only once the server listens. The
  // new address has no `/app-api`, so `received.url` is the bare path and query.
  await new Promise<void>((ready) => server.listen(0, '127.0.0.1', ready))
  apiClient.baseURL = `http://127.0.0.1:${(server.address() as AddressInfo).port}`
})
afterAll(() => void server.close())

function encipher(text: string) {
  // ECB takes no initialisation vector, hence null; the key must have 32 bytes, or this throws.
  const cipher = createCipheriv('aes-256-ecb', settings.replyDecryptionKey, null)
  return cipher.update(text, 'utf8', 'base64') + cipher.final('base64')
}

const marked = { 'X-Api-Encrypt': 'true', 'Content-Type': 'text/plain' }
const asking = { headers: { 'X-Api-Encrypt': 'true' } }

const named = record({ name: text })

test('an enciphered reply is read like any other, and only one that is marked', async () => {
  const reply = '{"code":0,"data":{"name":"小程序"}}'
  answer = { headers: marked, body: encipher(reply) }
  expect(await apiGet('/config', { ...asking, data: named })).toEqual({ name: '小程序' })
  expect(received.headers['x-api-encrypt']).toBe('true')
  // The request asks for encipherment just as before, but this reply is plain and marked "false".
  // Only the header of the reply may decide, for deciphering this text would fail.
  answer = { headers: { ...marked, 'X-Api-Encrypt': 'false' }, body: reply }
  expect(await apiGet('/config', { ...asking, data: named })).toEqual({ name: '小程序' })
})

test('a marked reply that cannot be deciphered is a failure', async () => {
  // Keeps the expected error out of the test output and records it for the last check.
  const log = vi.spyOn(console, 'error').mockImplementation(() => {})
  answer = { headers: marked, body: 'no Base64!' }
  await expect(apiGet('/config', { ...asking, data: named })).rejects.toThrow('网络异常')
  expect(log.mock.calls[0]?.[0]).toMatch(/^\[ApiEncrypt\] 响应数据解密失败: /)
})

const data = { name: '茶' }

// Each row is a GET that reads `named`. The first body would count with status 200, so there the
// status alone makes the failure. The msg "null" counts as missing, which leaves the caller's own
// text, "加载失败". The 403 brings a code and is read as an ordinary refusal with code 1, while the
// 401 without one gets its code from the status. Where no code is listed, the failure must have
// none.
test.each<[name: string, reply: typeof answer, message: string, code?: number]>([
  ['a status that is no success', { status: 500, body: JSON.stringify({ code: 0, data }) }, '网络异常'],
  ['a web page', { body: '<html>维护中</html>' }, '网络异常'],
  ['a text that is cut off', { body: '{"code":0,"data":{"na' }, '网络异常'],
  ['data that cannot be read', { body: '{"code":0,"data":"oops"}' }, '网络异常'],
  ['a refusal', { body: '{"code":1001,"msg":"商品已下架","data":null}' }, '商品已下架', 1001],
  ['a refusal without a word', { body: '{"code":1,"msg":"null"}' }, '加载失败', 1],
  ['a refusal with an empty list', { body: '{"code":2,"msg":"系统繁忙","data":[]}' }, '系统繁忙', 2],
  ['an unknown user', { body: '{"code":401,"msg":"账号未登录"}' }, '请先登录', 401],
  ['a refusal with a status of its own', { status: 403, body: '{"code":1,"msg":"不可用"}' }, '不可用', 1],
  ['a gateway that misses a login', { status: 401, body: '<html>' }, '请先登录', 401],
  ['another refusal by a gateway', { status: 429, body: '{"error":"slow"}' }, '网络异常'],
  ['a reply that says nothing', { body: '{"error":"?"}' }, '网络异常'],
  ['a refused token', { body: '{"code":401,"msg":"token 无效"}' }, '登录状态已过期', 401],
])('%s is a failure that has a message for the user', async (_, reply, message, code) => {
  answer = reply
  // The failure becomes the value, so message and code are checked on one and the same request.
  const failure = await apiGet('/page', { data: named }).catch((error) => error)
  expect(failureText(failure, '加载失败')).toBe(message)
  expect(failure.code).toBe(code)
})

test('data that came counts where something is only read, whatever the code; else the server must agree', async () => {
  // Code 1 is a refusal, yet the data are complete. The first GET hands them on; the others need
  // success, one by its option, POST and DELETE by their method.
  answer = { body: JSON.stringify({ code: 1, msg: '稍后再试', data }) }
  expect(await apiGet('/page', { data: named })).toEqual(data)
  await expect(apiGet('/page', { data: named, needsSuccess: true })).rejects.toThrow('稍后再试')
  await expect(apiPost('/page', { data: named })).rejects.toThrow('稍后再试')
  await expect(apiDelete('/page')).rejects.toThrow('稍后再试')
})

test.each(['', ',"data":null', ',"data":{}', ',"data":[]'])(
  'a server that agrees with {"code":0%s} has nothing: that is no failure, unless something is needed',
  async (data) => {
    answer = { body: `{"code":0${data}}` }
    // `ask` tries the value, then undefined, then {}. `named` cannot read undefined but makes {
    // name: '' } of {}, while a list already reads undefined as []. `needed` refuses what `maybe`
    // makes of all three, so there the request fails.
    expect(await apiGet('/page', { data: named })).toEqual({ name: '' })
    expect(await apiGet('/page', { data: maybe(named) })).toBeUndefined()
    expect(await apiGet('/page', { data: listOf(text) })).toEqual([])
    await expect(apiGet('/page', { data: needed(maybe(named)) })).rejects.toThrow('网络异常')
  },
)

test('data that come without a code count', async () => {
  // Data that are not empty stand for code 0 when no code came, which satisfies even
  // `needsSuccess`.
  answer = { body: JSON.stringify({ data }) }
  expect(await apiGet('/page', { data: named, needsSuccess: true })).toEqual(data)
})

test.each([
  ['GET', apiGet],
  ['POST', apiPost],
])('where `success` says whether the server agrees to a %s, nothing else does', async (_, ask) => {
  const card = { data: named, agreesBySuccess: true }
  answer = { body: JSON.stringify({ success: true, data }) }
  expect(await ask('/card', card)).toEqual(data)
  // `JSON.stringify` drops an undefined `success`, so the second round has no such key. Neither
  // code 0 nor complete data make up for it.
  for (const success of [false, undefined]) {
    answer = { body: JSON.stringify({ success, code: 0, msg: '验证码错误', data }) }
    await expect(ask('/card', card)).rejects.toThrow('验证码错误')
  }
})

test('a lost connection is a failure', async () => {
  const { baseURL } = apiClient
  // Later tests need the server again, also when this one fails.
  onTestFinished(() => void Object.assign(apiClient, { baseURL }))
  // `fetch` refuses port 1 outright, so the connection is lost without stopping the server.
  apiClient.baseURL = 'http://127.0.0.1:1'
  await expect(apiGet('/page')).rejects.toThrow('网络异常')
})

test('a reply that stands still is given up, one that keeps arriving is not', async () => {
  // 200 ms of silence is more than the 50 of the first request and far less than the usual 6000 of
  // the second.
  answer = { body: '{"code":0,"data":{"name":"茶"}}', after: 200 }
  await expect(apiGet('/page', { timeout: 50 })).rejects.toThrow('网络异常')
  expect(await apiGet('/page', { data: named })).toEqual(data)
})

test('an upload without progress events has time for a large picture', async () => {
  // Has to come before the request, whose timers would otherwise run on the real clock.
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  vi.spyOn(apiClient, 'request').mockImplementationOnce(({ signal }) => {
    const reply = { code: 0, data }
    return new Promise((resolve, reject) => {
      // 20 seconds lie beyond the usual 6 and within the 60 an upload has before its first
      // progress event. With the shorter wait the signal would reject this promise first.
      setTimeout(() => resolve(reply), 20_000)
      signal?.addEventListener('abort', reject)
    })
  })
  const uploaded = apiPost('/file', { body: new FormData(), data: named })
  await vi.advanceTimersByTimeAsync(20_000)
  expect(await uploaded).toEqual(data)
})

test('every request carries the token of the session', async () => {
  answer = { body: '{"code":0}' }
  let token = 'abc'
  // The session is asked anew for each request, so changing the variable is enough. It stays set
  // for the tests that follow.
  sendTokenOf(async () => token)
  await apiPost('/page')
  expect(received.headers).toMatchObject({ authorization: 'Bearer abc', 'tenant-id': '166', terminal: '32' })
  await apiGet('/page', { isAnonymous: true })
  for (const name of ['authorization', 'tenant-id', 'terminal'])
    expect(received.headers[name]).toBeUndefined()
  token = ''
  await apiPost('/page')
  expect(received.headers.authorization).toBeUndefined()
})

test('what only users have is not asked for guests', async () => {
  answer = { body: JSON.stringify({ code: 0, data }) }
  let token = ''
  sendTokenOf(async () => token)
  // The name differs from the server's "茶", which shows where the value came from.
  const request = { data: named, forGuest: { name: '' } }
  expect(await apiGet('/page', request)).toEqual({ name: '' })
  token = 'abc'
  expect(await apiGet('/page', request)).toEqual(data)
})

/**
 * The query becomes `a=&c=0&c=`: null leaves an empty value, undefined drops `b`, and the list
 * repeats `c`.
 */
const sent = {
  body: { id: 1 },
  query: { a: null, b: undefined, c: [0, ''] },
  data: record({ orderId: text }),
}

test.each([
  ['POST', () => apiPost('/page', sent)],
  ['PUT', () => apiPut('/page', sent)],
  ['DELETE', () => apiDelete('/page', sent)],
])('%s sends its query and its body as JSON', async (method, send) => {
  // As a JavaScript number this id would turn into 12345678901234567000; it has to arrive digit
  // for digit.
  answer = { body: '{"code":0,"data":{"orderId":12345678901234567890}}' }
  expect(await send()).toEqual({ orderId: '12345678901234567890' })
  expect(received).toMatchObject({ method, url: '/page?a=&c=0&c=', body: '{"id":1}' })
  expect(received.headers['content-type']).toContain('application/json')
})

test('what changes something has a body even with nothing to say, else the phone may send it twice', async () => {
  answer = { body: '{"code":0}' }
  // `send` is a method of the class and so lies on the prototype, where the spy sees every
  // instance and still lets the request through.
  const send = vi.spyOn(XMLHttpRequest.prototype, 'send')
  for (const ask of [apiPost, apiPut, apiDelete]) {
    await ask('/page')
    expect(send).toHaveBeenLastCalledWith('')
    // The phone writes no body without a type.
    expect(received.headers['content-type']).toBe('application/json')
  }
})
