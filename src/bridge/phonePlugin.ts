import { registerPlugin } from '@capacitor/core'
import type { PretendedPayment } from './payInBrowser.ts'
import type { pluginNames } from './pluginNames.ts'

/**
 * The phone that a browser stands in for. A test or a developer changes it with `window.phone`, such as
 * `{ installed: ['com.taobao.taobao'], answers: { 'Alipay.pay': { resultStatus: '6001' } } }`. Whatever
 * is asked of the phone shows in the console. What the phone itself reports, a test sends with
 * `dispatchEvent(new CustomEvent('Push.notificationOpened', { detail: { alert: '…' } }))`.
 */
export interface PretendedPhone {
  /** Package names of the apps on the phone. */
  installed: string[]
  /** Answers in place of the usual ones, by plugin and method. */
  answers: Record<string, unknown>
  /** What becomes of payments with WeChat and Alipay: a word of `payInBrowser.ts`. */
  payment: PretendedPayment
}

const usualPhone: PretendedPhone = {
  installed: ['com.tencent.mm', 'com.eg.android.AlipayGphone'],
  answers: {},
  payment: 'paid',
}

export function pretendedPhone(): PretendedPhone {
  return { ...usualPhone, ...(globalThis as { phone?: Partial<PretendedPhone> }).phone }
}

/** What a plugin answers in a browser, a function for each of its methods. */
type StandIn<Plugin> = {
  [Method in Exclude<keyof Plugin, 'addListener'>]: Plugin[Method] extends (
    ...options: infer Options
  ) => Promise<infer Answer>
    ? (...options: Options) => Answer | Promise<Answer>
    : never
}

interface PluginOptions {
  /** The console shows the calls without their options. */
  isSecret?: boolean
}

/** A phone refuses every call of a plugin for which it has no native code. */
export function phonePlugin<Plugin>(
  name: keyof typeof pluginNames | 'AppLauncher' | 'NativeSettings',
  standIn: StandIn<Plugin>,
  { isSecret = false }: PluginOptions = {},
): Plugin {
  return registerPlugin<Plugin>(name, { web: () => pretend(name, standIn, isSecret) })
}

function pretend<Plugin>(name: string, standIn: StandIn<Plugin>, isSecret: boolean) {
  const methods = Object.entries<(options: unknown) => unknown>(standIn).map(([method, answer]) => {
    const call = `${name}.${method}`
    return [
      method,
      async (options: unknown) => {
        console.info(`phone: ${call}`, isSecret ? '' : (options ?? ''))
        return pretendedPhone().answers[call] ?? answer(options)
      },
    ]
  })
  return { ...Object.fromEntries(methods), addListener: listenTo(name) }
}

function listenTo(name: string) {
  return async (event: string, listener: (detail: unknown) => void) => {
    const listening = new AbortController()
    const forward = (sent: Event) => listener((sent as CustomEvent).detail)
    globalThis.addEventListener?.(`${name}.${event}`, forward, { signal: listening.signal })
    return { remove: async () => listening.abort() }
  }
}

/** Reports something as the phone would, for stand-ins whose answer comes later. */
export function reportFromPhone(event: string, detail: unknown) {
  globalThis.dispatchEvent?.(new CustomEvent(event, { detail }))
}
