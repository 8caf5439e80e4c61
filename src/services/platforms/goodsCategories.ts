/*
 * Fetches the goods categories at whatever path the caller names, so that several platforms can
 * share one schema for them.
 */
import { apiGet, type Query } from '#/net/http.ts'
import { asSent, listOf, needed, type Read, record, text } from '#/net/schema.ts'

const category = record({ title: needed(text), cid: asSent, iconUrl: text, iconColor: text })

export type GoodsCategory = Partial<Read<typeof category>>

export function fetchCategories(path: string, query?: Query): Promise<GoodsCategory[]> {
  return apiGet(path, { query, data: listOf(category) })
}
