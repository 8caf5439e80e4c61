import { encryptHeader } from '#/net/encryptedReply.ts'
import { apiGet } from '#/net/http.ts'
import { number, type Read, record, text } from '#/net/schema.ts'

/** What the operator sets for its own WeChat mini program. */
const miniProgramConfig = record({
  miniprogramAppid: text,
  /** The page on which a user follows the operator. */
  miniprogramPagePath: text,
  /** Enciphered addresses of the platforms' pages for price protection. */
  tbProtectUrl: text,
  jdProtectUrl: text,
  vipProtectUrl: text,
  /** 1: price alerts may come through WeChat. */
  showWechatNotify: number,
})

export type MiniProgramConfig = Read<typeof miniProgramConfig>

export const userConfigService = {
  /** The server may send this reply enciphered. */
  fetchMiniProgramConfig: () =>
    apiGet('/tk/user/get-miniprogram-config', {
      headers: { [encryptHeader]: 'true' },
      data: miniProgramConfig,
      needsSuccess: true,
    }),
}
