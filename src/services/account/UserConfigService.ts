import * as v from 'valibot'
import { encryptHeader } from '#/net/encryptedReply.ts'
import { apiGet, apiPut } from '#/net/http.ts'
import {
  count,
  fenFromYuan,
  flag,
  listOf,
  maybe,
  needed,
  number,
  type Read,
  record,
  text,
} from '#/net/schema.ts'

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

/** By how much prices have fallen after purchases, in yuan, and how many users that has helped. */
const protectStatistics = record({
  tbAmount: text,
  jdAmount: text,
  vipAmount: text,
  totalAmount: text,
  protectSuccessCount: count,
  protectUserCount: count,
})

export type ProtectStatistics = Partial<Read<typeof protectStatistics>>

/** The price of a purchase has fallen, is being watched, or is watched no longer. */
export type ProtectStatus = 0 | 1 | 2

const protectRecord = record({
  id: needed(number),
  goodsTitle: text,
  goodsImg: text,
  platform: text,
  shopName: text,
  /** What the user has paid. */
  alertPrice: fenFromYuan,
  currentPrice: fenFromYuan,
  /** The difference. */
  protectAmount: fenFromYuan,
  /** A purchase without a status is being watched. */
  protectStatus: number,
  /** 1: the user has claimed the difference. */
  applyStatus: number,
})

export type ProtectRecord = Read<typeof protectRecord>

const protection = '/app/taoke-goods/price-protect'

export const userConfigService = {
  /** The server may send this reply enciphered. */
  fetchMiniProgramConfig: () =>
    apiGet('/tk/user/get-miniprogram-config', {
      headers: { [encryptHeader]: 'true' },
      data: v.optional(miniProgramConfig, {}),
      needsSuccess: true,
    }),

  /** Empty before the login. */
  fetchPriceProtectStatistics: () =>
    apiGet<ProtectStatistics | undefined>(`${protection}/statistics`, {
      data: maybe(protectStatistics),
      forGuest: {},
    }),

  fetchPriceProtectList: (statuses: ProtectStatus[]) =>
    apiGet(`${protection}/list`, {
      query: { protectStatuses: statuses.join() },
      data: listOf(protectRecord),
      forGuest: [],
    }),

  /** Reports that the user has gone to claim the difference. */
  submitPriceProtectApply: (id: number) => apiPut(`${protection}/apply`, { body: { id } }),

  /** Whether price alerts come through WeChat. */
  fetchPriceProtectWechatNotify: () => apiGet(`${protection}/wechat-notify`, { data: flag }),

  submitPriceProtectWechatNotifyOff: () =>
    apiPut(`${protection}/wechat-notify`, { query: { wechatNotify: 0 } }),
}
