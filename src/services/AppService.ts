import { shownText } from '#/net/format.ts'
import { apiGet, apiPost } from '#/net/http.ts'
import { parseAppConfig } from '#/store/appConfig.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { authorise } from './authorise.ts'

export interface AppVersion {
  /** 0: no update is offered. */
  enable?: number
  androidVersion?: string
  androidUrl?: string
  /** 1: the update cannot be put off. */
  forceUpdate?: number
  versionInfo?: string
}

export const appService = {
  /** Keeps the configuration as it was unless a good one arrives. */
  async fetchAppConfig() {
    const reply = await apiGet('/app/common')
    if (reply?.code === 0) appGlobals.config = parseAppConfig(reply.data)
  },

  async fetchAppVersion(): Promise<AppVersion | null> {
    await authorise()
    return (await apiGet<AppVersion>('/app/version'))?.data ?? null
  },

  /** Tells the operator's log how the start of an outside SDK went. Nobody waits for it. */
  async postClientLog(content: string) {
    await authorise()
    await apiPost('/app/log', { content })
  },

  async fetchPointAlias() {
    await authorise()
    const reply = await apiGet<string>('/tk/user/getPointAlias')
    if (reply?.code === 0) appGlobals.pointsAlias = shownText(reply.data) || '积分'
  },
}
