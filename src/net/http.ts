import axios, { type AxiosInstance, type AxiosRequestConfig } from 'axios'
import { settings } from '#/settings.ts'
import { decryptMarkedResponse, flagEncryptedRequest } from './encryptedReply.ts'
import { parseJson } from './json.ts'

/** What every path under `/app-api` answers. Code 0 is success; `msg` is for the user. */
export interface Reply<Data = unknown> {
  code: number
  msg?: string
  data?: Data | null
}

export type Query = Record<string, unknown>

/** What one request may change: its time-out, more headers, how its reply is read, the progress of an upload. */
type RequestOptions = Pick<AxiosRequestConfig, 'timeout' | 'headers' | 'responseType' | 'onUploadProgress'>

const terminalCode = '32'
const defaultHeaders = { 'tenant-id': '166', terminal: terminalCode }
export const apiBaseUrl = `${settings.serverOrigin}/app-api`

const common: AxiosRequestConfig = {
  headers: defaultHeaders,
  timeout: 6000,
  paramsSerializer: { serialize: encodeQuery },
  transformResponse: (body: unknown) => (typeof body === 'string' ? parseJson(body) : body),
}

function createHttpClient(): AxiosInstance {
  const client = axios.create({ ...common, baseURL: apiBaseUrl })
  client.interceptors.request.use(flagEncryptedRequest)
  client.interceptors.response.use(decryptMarkedResponse)
  return client
}

/** The one client of the operator's server. Uploads use it directly, to hear of progress and errors. */
export const apiClient = createHttpClient()

/** For the few requests to other servers: the same headers and time-outs, no token. */
export const plainHttpClient = axios.create(common)

/** Sends the token with all later requests. An empty text changes nothing. */
export function setAuthToken(token: string) {
  if (token) apiClient.defaults.headers.common.Authorization = `Bearer ${token}`
}

export function clearAuthToken() {
  delete apiClient.defaults.headers.common.Authorization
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

/** The decoded reply, or null when none came: no connection, a time-out, a status that is no success. */
async function send<Data>(request: AxiosRequestConfig): Promise<Reply<Data> | null> {
  try {
    return (await apiClient.request<Reply<Data>>(request)).data
  } catch (error) {
    if (axios.isAxiosError(error)) return null
    throw error
  }
}

export function apiGet<Data>(path: string, query?: Query, options?: RequestOptions) {
  return send<Data>({ ...options, method: 'get', url: path, params: query })
}

export function apiPost<Data>(path: string, body?: unknown, query?: Query, options?: RequestOptions) {
  return send<Data>({ ...options, method: 'post', url: path, params: query, data: body })
}

export function apiPut<Data>(path: string, body?: unknown, query?: Query) {
  return send<Data>({ method: 'put', url: path, params: query, data: body })
}

export function apiDelete<Data>(path: string, body?: unknown, query?: Query) {
  return send<Data>({ method: 'delete', url: path, params: query, data: body })
}
