import { createCipheriv } from 'node:crypto'
import { createServer, type IncomingMessage } from 'node:http'
import type { AddressInfo } from 'node:net'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { settings } from '#/settings.ts'
import { apiClient, apiDelete, apiGet, apiPost, apiPut, clearAuthToken, setAuthToken } from './http.ts'

let received: { method?: string; url?: string; headers: IncomingMessage['headers']; body: string }
let answer: { status?: number; headers?: Record<string, string>; body: string; after?: number }

const server = createServer(async (request, response) => {
  let body = ''
  for await (const part of request) body += part
  received = { method: request.method, url: request.url, headers: request.headers, body }
  setTimeout(() => {
    response.writeHead(answer.status ?? 200, { 'Content-Type': 'application/json', ...answer.headers })
    response.end(answer.body)
  }, answer.after ?? 0)
})

beforeAll(async () => {
  await new Promise<void>((ready) => server.listen(0, '127.0.0.1', ready))
  apiClient.defaults.baseURL = `http://127.0.0.1:${(server.address() as AddressInfo).port}`
})
afterAll(() => void server.close())

function encipher(text: string) {
  const cipher = createCipheriv('aes-256-ecb', settings.replyDecryptionKey, null)
  return cipher.update(text, 'utf8', 'base64') + cipher.final('base64')
}

const marked = { 'X-Api-Encrypt': 'true', 'Content-Type': 'text/plain' }
const asking = { headers: { 'X-Api-Encrypt': 'true' } }

test.each([
  ['a JSON text', encipher('{"code":0,"data":{"name":"小程序"}}'), { code: 0, data: { name: '小程序' } }],
  ['another text', encipher('abc'), 'abc'],
])('an enciphered reply arrives as %s', async (_, body, reply) => {
  answer = { headers: marked, body }
  expect(await apiGet('/config', undefined, asking)).toEqual(reply)
  expect(received.headers['x-api-encrypt']).toBe('true')
})

test('a marked reply that cannot be deciphered arrives as it was sent', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {})
  answer = { headers: marked, body: 'no Base64!' }
  expect(await apiGet('/config', undefined, asking)).toBe('no Base64!')
  expect(log.mock.calls[0]?.[0]).toMatch(/^\[ApiEncrypt\] 响应数据解密失败: /)
})

test('only a reply that is marked is deciphered', async () => {
  const body = encipher('{"code":0}')
  answer = { headers: { ...marked, 'X-Api-Encrypt': 'false' }, body }
  expect(await apiGet('/config', undefined, asking)).toBe(body)
  answer = { body: '{"code":0}' }
  expect(await apiGet('/config', undefined, asking)).toEqual({ code: 0 })
})

test('a status that is no success and a lost connection are no reply', async () => {
  answer = { status: 500, body: '{"code":0}' }
  expect(await apiGet('/page')).toBeNull()
  expect(await apiGet('http://127.0.0.1:1/')).toBeNull()
})

test('a longer time-out holds for its own request only', async () => {
  const usual = apiClient.defaults.timeout
  apiClient.defaults.timeout = 50
  answer = { body: '{"code":0}', after: 200 }
  expect(await apiGet('/page', undefined, { timeout: 5000 })).toEqual({ code: 0 })
  expect(await apiGet('/page')).toBeNull()
  apiClient.defaults.timeout = usual
})

test('the token goes with all later requests until the session ends', async () => {
  answer = { body: '{"code":0}' }
  setAuthToken('abc')
  setAuthToken('')
  await apiGet('/page')
  expect(received.headers).toMatchObject({ authorization: 'Bearer abc', 'tenant-id': '166', terminal: '32' })
  clearAuthToken()
  await apiGet('/page')
  expect(received.headers.authorization).toBeUndefined()
})

test.each([
  ['POST', () => apiPost('/page', { id: 1 }, { a: null, b: undefined, c: [0, ''] })],
  ['PUT', () => apiPut('/page', { id: 1 }, { a: null, b: undefined, c: [0, ''] })],
  ['DELETE', () => apiDelete('/page', { id: 1 }, { a: null, b: undefined, c: [0, ''] })],
])('%s sends its query and its body as JSON', async (method, send) => {
  answer = { body: '{"code":0,"data":{"orderId":12345678901234567890}}' }
  expect(await send()).toEqual({ code: 0, data: { orderId: '12345678901234567890' } })
  expect(received).toMatchObject({ method, url: '/page?a=&c=0&c=', body: '{"id":1}' })
  expect(received.headers['content-type']).toContain('application/json')
})
