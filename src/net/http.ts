import * as v from 'valibot'
import { settings } from '#/settings.ts'
import { decryptMarkedResponse } from './encryptedReply.ts'
import { isRecord } from './json.ts'
import { RequestFailure, unknownUser } from './RequestFailure.ts'
import { Standstill } from './Standstill.ts'
import { present, type Schema } from './schema.ts'
import { type Transmission, transmit } from './transmit.ts'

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
   * Whether data that comes with a code other than 0 is a refusal all the same. It is, unless something is
   * only read.
   */
  needsSuccess?: boolean
  /** How long nothing may arrive, in milliseconds. */
  timeout?: number
  headers?: Record<string, string>
  /** Does not tell the server who asks, nor from which application. */
  isAnonymous?: boolean
  /** What a guest gets, for whom the server is not asked. */
  forGuest?: NoInfer<Data>
  /** Told how much of the body has been sent, from 0 to 1. */
  onSent?: (share: number) => void
}

const terminalCode = '32'
const defaultHeaders = { 'tenant-id': '166', terminal: terminalCode }
const usualTimeout = 6000
/** Until the first news of an upload. The phone sends without any, so it has to be done by then. */
const uploadTimeout = 60_000

interface Sending extends Pick<Transmission, 'method' | 'signal' | 'onArrival' | 'onSent'> {
  /** The path under the address of the server. */
  url: string
  params?: Query
  data?: unknown
  headers?: Record<string, string>
  isAnonymous?: boolean
}

/** The one client of the operator's server: sends a request and brings the decoded reply. */
export const apiClient = {
  baseURL: `${settings.serverOrigin}/app-api`,

  async request(sending: Sending): Promise<{ data?: unknown }> {
    const reply = await transmit(await this.prepare(sending))
    return { data: await decryptMarkedResponse(reply) }
  },

  /** The request as it goes out. */
  async prepare(sending: Sending): Promise<Transmission> {
    const { url, params, data, headers, isAnonymous, ...rest } = sending
    const token = isAnonymous ? '' : await readToken()
    const isForm = data instanceof FormData
    return {
      ...rest,
      url: this.getUri({ url, params }),
      headers: {
        ...(!isAnonymous && defaultHeaders),
        ...(token && { Authorization: `Bearer ${token}` }),
        ...(data !== undefined && !isForm && { 'Content-Type': 'application/json' }),
        ...headers,
      },
      body: isForm ? data : JSON.stringify(data),
    }
  },

  getUri({ url, params = {} }: Pick<Sending, 'url' | 'params'>): string {
    const query = encodeQuery(params)
    return `${this.baseURL}${url}${query && `?${query}`}`
  },
}

let readToken: () => Promise<string> = async () => ''

/** Every request carries the token of the session, which the store keeps. */
export function sendTokenOf(session: () => Promise<string>) {
  readToken = session
}

let hearUnknownUser = () => {}

/** The listener runs whenever a reply says that nobody is signed in. */
export function onUnknownUser(listener: () => void) {
  hearUnknownUser = listener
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
  const standstill = new Standstill()
  const isUpload = body instanceof FormData
  standstill.wait(isUpload ? uploadTimeout : timeout)
  try {
    const reply = await apiClient.request({
      method,
      url: path,
      params: query,
      data: body,
      headers,
      isAnonymous,
      signal: standstill.signal,
      onArrival: () => standstill.wait(timeout),
      ...(isUpload && {
        onSent(share) {
          standstill.wait(timeout)
          onSent?.(share)
        },
      }),
    })
    return reply.data
  } finally {
    standstill.stop()
  }
}

/** Brings the data of a reply, or fails with a `RequestFailure`: there is nothing in between. */
async function ask<Data>(method: string, path: string, request: Request<Data>): Promise<Data> {
  if (request.forGuest !== undefined && !(await readToken())) return request.forGuest
  const reply = await send(method, path, request)
  if (!isRecord(reply)) throw new RequestFailure()
  const { needsSuccess = method !== 'get', reply: whole, data = whole } = request
  const value = whole ? reply : present(reply.data)
  if (!isAgreed(reply, whole !== undefined) && (needsSuccess || whole || !data || isEmpty(value))) {
    throw refusalIn(reply)
  }
  if (!data) return undefined as Data
  const read = v.safeParse(data, value)
  if (!read.success) throw new RequestFailure()
  return read.output
}

/** What a reply says with which the server refuses. */
export function refusalIn({ code, msg }: Record<string, unknown>) {
  if (code === unknownUser) hearUnknownUser()
  return new RequestFailure(String(present(msg) ?? ''), Number(code))
}

/** The server tells it by a code; where cards are bound and paid with, by a truth value. */
function isAgreed({ success, code }: Record<string, unknown>, whole: boolean) {
  if (typeof success === 'boolean') return success
  return code === 0 || (whole && code === undefined)
}

/** A refusal may bring an empty list in place of nothing. */
function isEmpty(value: unknown) {
  return value === undefined || (typeof value === 'object' && Object.keys(value ?? {}).length === 0)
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
