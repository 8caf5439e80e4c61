import { encryptHeader } from '#/net/encryptedReply.ts'
import { apiGet } from '#/net/http.ts'
import { authorise } from '#/services/authorise.ts'

/** What the operator sets for its own WeChat mini program. */
export interface MiniProgramConfig {
  miniprogramAppid?: string
  /** The page on which a user follows the operator. */
  miniprogramPagePath?: string
  /** Enciphered addresses of the platforms' pages for price protection. */
  tbProtectUrl?: string
  jdProtectUrl?: string
  vipProtectUrl?: string
  /** 1: price alerts may come through WeChat. */
  showWechatNotify?: number
}

export const userConfigService = {
  /** The server may send this reply enciphered. */
  async fetchMiniProgramConfig(): Promise<MiniProgramConfig | null> {
    await authorise()
    const headers = { [encryptHeader]: 'true' }
    const reply = await apiGet<MiniProgramConfig>('/tk/user/get-miniprogram-config', undefined, { headers })
    return reply?.code === 0 ? (reply.data ?? null) : null
  },
}
