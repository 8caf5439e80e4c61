/*
 * Turns the raw content of a chat message into one of a few shapes that can be shown, chosen by
 * the content type. The content is decoded first and read through one loose set of fields shared
 * by all types; the switch then picks the fields that its type needs.
 */
import * as v from 'valibot'
import { isRecord, parseJson } from '#/lib/json.ts'
import { id, record, text } from '#/net/schema.ts'
import type { KefuMessage } from './KefuService.ts'

/** The kinds of messages. One of another kind is shown as text. */
export const contentTypes = { text: 1, picture: 2, notice: 5, goods: 10, order: 11 }

export type KefuContent =
  | { kind: 'text' | 'notice'; text: string }
  | { kind: 'picture'; address: string }
  | { kind: 'goods'; id: number; title: string; picture: string; price: string }
  | { kind: 'order'; id: number; number: string; title: string; status: string }

/**
 * One record serves all types, so absent keys have to read as "" or 0 for the fallbacks below to
 * work.
 */
const fields = record({
  text,
  picUrl: text,
  imageUrl: text,
  title: text,
  name: text,
  price: text,
  productTitle: text,
  orderNo: text,
  no: text,
  statusText: text,
  spuId: id,
  orderId: id,
  id,
})

/** What a message says. Most contents are JSON; a plain text stands for itself. */
export function readKefuContent({
  contentType,
  content,
}: Pick<KefuMessage, 'contentType' | 'content'>): KefuContent {
  const decoded = parseJson(content)
  // JSON that is no object, such as 2026, is treated like plain text: the whole content becomes
  // `text`.
  const data = v.parse(fields, isRecord(decoded) ? decoded : { text: content })
  switch (contentType) {
    case contentTypes.text:
      return { kind: 'text', text: data.text }
    case contentTypes.picture:
      return { kind: 'picture', address: data.picUrl }
    case contentTypes.notice:
      // An object without a text shows its raw JSON rather than an empty notice.
      return { kind: 'notice', text: data.text || content }
    case contentTypes.goods:
      // Each `||` passes over "" and 0: {"id":7,"name":"茶"} has spuId 0 and title "", so id 7 and
      // 茶 are taken.
      return {
        kind: 'goods',
        id: data.spuId || data.id,
        title: data.title || data.name || '商品',
        picture: data.picUrl || data.imageUrl,
        price: data.price,
      }
    case contentTypes.order:
      return {
        kind: 'order',
        id: data.orderId || data.id,
        number: data.orderNo || data.no,
        title: data.productTitle || data.title,
        status: data.statusText,
      }
    default:
      return { kind: 'text', text: content }
  }
}
