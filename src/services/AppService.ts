import { apiGet, apiPost } from '#/net/http.ts'
import { maybe, number, type Read, record, text } from '#/net/schema.ts'
import { parseAppConfig } from '#/store/appConfig.ts'
import { appGlobals } from '#/store/appGlobals.ts'

const appVersion = record({
  /** 0: no update is offered. */
  enable: number,
  androidVersion: text,
  androidUrl: text,
  /** 1: the update cannot be put off. */
  forceUpdate: number,
  versionInfo: text,
})

export type AppVersion = Read<typeof appVersion>

export const appService = {
  /** An empty answer leaves what is known; before that the defaults are what the operator wants. */
  async fetchAppConfig() {
    const config = await apiGet('/app/common', { data: maybe(record({})), needsSuccess: true })
    if (config || !appGlobals.hasConfig) appGlobals.config = parseAppConfig(config)
  },

  fetchAppVersion: () => apiGet('/app/version', { data: maybe(appVersion) }),

  /** Writes to the operator's log what went wrong on the phone, and how outside SDKs have started. It never fails. */
  async postClientLog(content: string) {
    await apiPost('/app/log', { body: { content } }).catch(() => {})
  },

  async fetchPointAlias() {
    const alias = await apiGet('/tk/user/getPointAlias', { data: maybe(text), needsSuccess: true })
    appGlobals.pointsAlias = alias || '积分'
  },
}
