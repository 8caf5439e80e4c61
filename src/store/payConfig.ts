import * as v from 'valibot'
import { flag, type Read, record, text } from '#/net/schema.ts'

/** How users may pay for a membership. */
export const payConfig = record({
  /** Which ways are offered. */
  alipay: v.optional(flag, true),
  wechat: flag,
  bank: flag,
  bankBind: flag,
  /** On which of them, in the same order, the coupon counts. */
  ac: flag,
  wc: flag,
  bc: flag,
  bbc: flag,
  /** A bank's payment page has done its work, or failed, once it shows an address that begins like this. */
  yeePaySuccUrl: text,
  yeePayFailUrl: text,
  /** The contract before anybody has signed it. */
  contractPreviewUrl: text,
})

export type PayConfig = Read<typeof payConfig>

/** Until the operator has said more. */
export const usualPayConfig = v.parse(payConfig, {})
