import { build } from 'vite'
import config from '../capacitor.config.ts'
import { nativeHttpAddress, openOnPhone } from '../scripts/android/openOnPhone.ts'
import { applicationPort } from './ports.ts'
import type { Page, Route } from './test.ts'

const folder = 'test-results/phone'

/** Builds the application for phones, whose server is the sandbox. */
export async function buildForPhone() {
  process.env.VITE_SERVER_ORIGIN = `http://localhost:${applicationPort}`
  await build({ logLevel: 'warn', build: { outDir: folder } })
}

type NativeCode = Record<string, (options: Record<string, string>) => unknown>

/**
 * Capacitor's own plugins, as far as the application calls them. The phone has no code for any other. Its
 * user has agreed to the privacy policy.
 */
const capacitorPlugins: Record<string, NativeCode> = {
  App: {},
  AppLauncher: { canOpenUrl: () => ({ value: false }), openUrl: () => ({ completed: true }) },
  CapacitorHttp: { request: sendFromPhone },
  Clipboard: { read: () => ({ value: '', type: 'text/plain' }), write: () => ({}) },
  Device: { getInfo: () => ({ manufacturer: 'Xiaomi', androidSDKVersion: 34 }) },
  Network: {},
  Preferences: { get: ({ key }) => ({ value: key === 'agree' ? 'true' : null }), set: () => ({}) },
  SplashScreen: { hide: () => ({}) },
  SystemBars: { setStyle: () => ({}) },
}

/** Starts that build on an Android phone; `nativeCode` takes the place of the usual one. */
export async function openPhone(page: Page, nativeCode: Record<string, NativeCode> = {}) {
  const plugins = { ...capacitorPlugins, ...nativeCode }
  await page.route(`${nativeHttpAddress}**`, sendRequest)
  await openOnPhone(page, {
    folder,
    config,
    plugins: Object.fromEntries(Object.entries(plugins).map(([name, code]) => [name, Object.keys(code)])),
    async answer(call) {
      const { callbackId, pluginId, methodName, options } = JSON.parse(call)
      const data = await plugins[pluginId]?.[methodName]?.(options)
      return data === undefined
        ? undefined
        : `{"callbackId":"${callbackId}","success":true,"data":${asJson(data)}}`
    },
  })
}

const asJson = (data: unknown) => (typeof data === 'string' ? data : JSON.stringify(data))

/** Requests without a body are sent as they are. */
async function sendRequest(route: Route) {
  const url = new URL(route.request().url()).searchParams.get('u') ?? ''
  const response = await route.fetch({ url })
  const { 'access-control-allow-origin': _, ...headers } = response.headers()
  await route.fulfill({ response, headers })
}

/** Requests with a body pass the bridge, which hands a JSON reply over as data, every digit of its numbers included. */
export async function sendFromPhone({ url = '', method, headers, data, dataType }: Record<string, string>) {
  const isForm = dataType === 'formData'
  const ownHeaders = new Headers(Object(headers))
  // A form gets a new boundary.
  if (isForm) ownHeaders.delete('Content-Type')
  const reply = await fetch(url, { method, headers: ownHeaders, body: isForm ? formOf(Object(data)) : data })
  const text = await reply.text()
  const isJson = reply.headers.get('content-type')?.includes('application/json')
  const rest = { url, status: reply.status, headers: Object.fromEntries(reply.headers) }
  return `${JSON.stringify(rest).slice(0, -1)},"data":${isJson ? text : JSON.stringify(text)}}`
}

/** Files pass the bridge as Base64 texts. */
function formOf(parts: Record<'key' | 'value' | 'fileName' | 'contentType', string>[]) {
  const form = new FormData()
  for (const { key, value, fileName, contentType } of parts) {
    if (!fileName) form.append(key, value)
    else form.append(key, new Blob([Buffer.from(value, 'base64')], { type: contentType }), fileName)
  }
  return form
}
