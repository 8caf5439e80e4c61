import * as v from 'valibot'
import { isRecord, parseJson } from '#/net/json.ts'
import { count, record, text } from '#/net/schema.ts'
import type { KefuMessage } from './KefuService.ts'

/** The numbers of what can be said. Whatever else comes is shown as it stands. */
export const contentTypes = { text: 1, picture: 2, notice: 5, goods: 10, order: 11 }

export type KefuContent =
  | { kind: 'text' | 'notice'; text: string }
  | { kind: 'picture'; address: string }
  | { kind: 'goods'; id: number; title: string; picture: string; price: string }
  | { kind: 'order'; id: number; number: string; title: string; status: string }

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
  spuId: count,
  orderId: count,
  id: count,
})

/** What a message says. Most contents are JSON; a plain text stands for itself. */
export function readKefuContent({
  contentType,
  content,
}: Pick<KefuMessage, 'contentType' | 'content'>): KefuContent {
  const decoded = parseJson(content)
  const told = v.parse(fields, isRecord(decoded) ? decoded : { text: content })
  switch (contentType) {
    case contentTypes.text:
      return { kind: 'text', text: told.text }
    case contentTypes.picture:
      return { kind: 'picture', address: told.picUrl }
    case contentTypes.notice:
      return { kind: 'notice', text: told.text || content }
    case contentTypes.goods:
      return {
        kind: 'goods',
        id: told.spuId || told.id,
        title: told.title || told.name || '商品',
        picture: told.picUrl || told.imageUrl,
        price: told.price,
      }
    case contentTypes.order:
      return {
        kind: 'order',
        id: told.orderId || told.id,
        number: told.orderNo || told.no,
        title: told.productTitle || told.title,
        status: told.statusText,
      }
    default:
      return { kind: 'text', text: content }
  }
}
