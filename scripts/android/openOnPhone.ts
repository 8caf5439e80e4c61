import { readFileSync } from 'node:fs'
import type { Page } from '@playwright/test'

const bridge = readFileSync(
  'node_modules/@capacitor/android/capacitor/src/main/assets/native-bridge.js',
  'utf8',
)

/** Where the application lies in the phone's web view. */
const origin = 'https://localhost'

/** Requests that the phone sends for the application have this address, and their own one as `u`. */
export const nativeHttpAddress = `${origin}/_capacitor_http_interceptor_`

interface Start {
  /** A build for the phone. */
  folder: string
  /** The settings of the Android project. */
  config: { plugins?: { CapacitorHttp?: { enabled?: boolean } } }
  /** The plugins with native code and the methods that are called. */
  plugins?: Record<string, string[]>
  /** Answers a call of these, both as JSON texts. */
  answer?: (call: string) => Promise<string | undefined>
}

/** Starts a build as the phone's web view does, with Capacitor's own bridge to the native side. */
export async function openOnPhone(page: Page, { folder, config, plugins = {}, answer }: Start) {
  const headers = Object.entries(plugins).map(([name, methods]) => ({
    name,
    methods: [
      { name: 'addListener' },
      { name: 'removeListener' },
      ...methods.map((method) => ({ name: method, rtype: 'promise' })),
    ],
  }))
  await page.exposeFunction('callPhone', answer ?? (() => undefined))
  await page.addInitScript(`
    Capacitor = { Plugins: {}, PluginHeaders: ${JSON.stringify(headers)} }
    CapacitorNativeConfig = { httpEnabled: ${config.plugins?.CapacitorHttp?.enabled === true} }
    WEBVIEW_SERVER_URL = '${origin}'
    androidBridge = {
      async postMessage(call) {
        const data = await callPhone(call)
        if (data) androidBridge.onmessage({ data })
      }
    }
    ${bridge}`)
  const isFile = ({ href }: URL) => href.startsWith(origin) && !href.startsWith(nativeHttpAddress)
  await page.route(isFile, (route) => {
    const { pathname } = new URL(route.request().url())
    return route.fulfill({ path: `${folder}${pathname === '/' ? '/index.html' : pathname}` })
  })
  await page.goto(origin)
}
