import * as v from 'valibot'
import { isEmpty, isRecord } from '#/lib/json.ts'
import { setServerClock } from '#/lib/serverClock.ts'
import { settings } from '#/settings.ts'
import { decryptMarkedResponse } from './encryptedReply.ts'
import { RequestFailure, unknownUser } from './RequestFailure.ts'
import { SilenceTimeout } from './SilenceTimeout.ts'
import { present, type Schema } from './schema.ts'
import { type PreparedRequest, transmit } from './transmit.ts'

export type Query = Record<string, unknown>

interface Request<Data> {
  query?: Query
  /** Sent as JSON; a form goes out as a form. */
  body?: unknown
  /** How the `data` of the reply is read. Without it, all that counts is that the server agreed. */
  data?: Schema<Data>
  /** For the few replies whose content lies beside `data`: how the whole reply is read. */
  reply?: Schema<Data>
  /**
   * Whether data that comes without the server's consent is a refusal all the same. It is, unless something is only
   * read and consent shows in the code.
   */
  needsSuccess?: boolean
  /** The server agrees by `success`, not by its code. It does so where cards are bound and paid with. */
  agreesBySuccess?: boolean
  /** How long nothing may arrive, in milliseconds. */
  timeout?: number
  headers?: Record<string, string>
  /** Sends neither the user's token nor the headers that name the application. */
  isAnonymous?: boolean
  /** What a guest gets, for whom the server is not asked. */
  forGuest?: NoInfer<Data>
  /** Runs with the share of the body that has been sent, from 0 to 1. */
  onSent?: (share: number) => void
}

const defaultHeaders = { 'tenant-id': '166', terminal: '32' }
const usualTimeout = 6000
/** Until the first progress event of an upload. The phone sends without any, so it has to be done by then. */
const uploadTimeout = 60_000

interface SentRequest
  extends Pick<Request<unknown>, 'query' | 'body' | 'headers' | 'isAnonymous'>,
    Pick<PreparedRequest, 'method' | 'signal' | 'onArrival' | 'onSent'> {
  /** Under the address of the server. */
  path: string
}

/** The one client of the operator's server. */
export const apiClient = {
  baseURL: `${settings.serverOrigin}/app-api`,

  /** Sends a request and returns the decoded reply. */
  async request(request: SentRequest): Promise<unknown> {
    const prepared = await this.prepare(request)
    const sentAt = Date.now()
    const reply = await transmit(prepared)
    setServerClock(reply.headers, sentAt)
    const content = await decryptMarkedResponse(reply)
    if (reply.status >= 400 && !(isRecord(content) && 'code' in content)) throw refusalByStatus(reply.status)
    return content
  },

  /** The request as it goes out. */
  async prepare({ path, query, headers, isAnonymous, ...rest }: SentRequest): Promise<PreparedRequest> {
    const token = isAnonymous ? '' : await readToken()
    const body = encodeBody(rest)
    return {
      ...rest,
      url: this.addressOf(path, query),
      headers: {
        ...(!isAnonymous && defaultHeaders),
        ...(token && { Authorization: `Bearer ${token}` }),
        ...(typeof body === 'string' && { 'Content-Type': 'application/json' }),
        ...headers,
      },
      body,
    }
  },

  addressOf(path: string, query: Query = {}): string {
    const pairs = encodeQuery(query)
    return `${this.baseURL}${path}${pairs && `?${pairs}`}`
  },
}

let readToken: () => Promise<string> = async () => ''

/** Every request carries the token of the session, which the store keeps. */
export function sendTokenOf(session: () => Promise<string>) {
  readToken = session
}

let onUnknownUserReply = () => {}

/** The listener runs whenever a reply says that nobody is signed in. */
export function onUnknownUser(listener: () => void) {
  onUnknownUserReply = listener
}

/** What changes something always has a body: the phone repeats a request without one when its connection breaks. */
function encodeBody({ method, body }: Pick<SentRequest, 'method' | 'body'>) {
  if (body instanceof FormData) return body
  return method === 'get' ? undefined : (JSON.stringify(body) ?? '')
}

/** null goes out with nothing after the "=", an undefined value is left out, a list repeats its key. */
function encodeQuery(query: Query): string {
  const pairs = new URLSearchParams()
  for (const [key, value] of Object.entries(query)) {
    for (const entry of Array.isArray(value) ? value : [value]) {
      if (entry !== undefined) pairs.append(key, String(entry ?? ''))
    }
  }
  return pairs.toString()
}

/** The decoded reply. A request that stands still for too long has failed; one that moves goes on. */
async function send(method: string, path: string, request: Request<unknown>): Promise<unknown> {
  const { query, body, headers, isAnonymous, timeout = usualTimeout, onSent } = request
  const silence = new SilenceTimeout()
  const isUpload = body instanceof FormData
  silence.wait(isUpload ? uploadTimeout : timeout)
  try {
    return await apiClient.request({
      method,
      path,
      query,
      body,
      headers,
      isAnonymous,
      signal: silence.signal,
      onArrival: () => silence.wait(timeout),
      ...(isUpload && {
        onSent(share) {
          silence.wait(timeout)
          onSent?.(share)
        },
      }),
    })
  } finally {
    silence.stop()
  }
}

/** Returns the data of a reply, or fails with a `RequestFailure`: there is nothing in between. */
async function ask<Data>(method: string, path: string, request: Request<Data>): Promise<Data> {
  if (request.forGuest !== undefined && !(await readToken())) return request.forGuest
  const reply = await send(method, path, request)
  if (!isRecord(reply)) throw new RequestFailure()
  const { agreesBySuccess, reply: whole, data = whole } = request
  const { needsSuccess = agreesBySuccess || whole !== undefined || method !== 'get' } = request
  const value = whole ? reply : present(reply.data)
  // A reply without a code has at least to bring something.
  const code = present(reply.code) ?? (isEmpty(value) ? undefined : 0)
  const isAgreed = agreesBySuccess ? reply.success === true : code === 0
  if (!isAgreed && (needsSuccess || !data || isEmpty(value))) throw refusalIn(reply)
  if (!data) return undefined as Data
  // Who asks for something may hear that there is nothing: no such thing, or a record of defaults.
  const mayBeNothing = isAgreed && !needsSuccess && isEmpty(value)
  const readings = mayBeNothing ? [value, undefined, {}] : [value]
  const read = readings.map((reading) => v.safeParse(data, reading)).find(({ success }) => success)
  if (!read?.success) throw isAgreed ? new RequestFailure() : refusalIn(reply)
  return read.output
}

/** The failure that a refusing reply means. One without a code or `success` counts as no reply. */
export function refusalIn({ code, success, msg }: Record<string, unknown>) {
  if (code === unknownUser) onUnknownUserReply()
  const isAnswer = present(code) !== undefined || success !== undefined
  return new RequestFailure(String(present(msg) ?? ''), isAnswer ? Number(code) : undefined)
}

/** A gateway in front of the server refuses without a code: only a missing login shows in its status. */
export function refusalByStatus(status: number) {
  return refusalIn({ code: status === unknownUser ? status : undefined })
}

export function apiGet<Data = undefined>(path: string, request: Request<Data> = {}) {
  return ask('get', path, request)
}

export function apiPost<Data = undefined>(path: string, request: Request<Data> = {}) {
  return ask('post', path, request)
}

export function apiPut<Data = undefined>(path: string, request: Request<Data> = {}) {
  return ask('put', path, request)
}

export function apiDelete<Data = undefined>(path: string, request: Request<Data> = {}) {
  return ask('delete', path, request)
}
