import type { Context } from 'hono'
import { pageOf } from './paging.ts'

export function numberOf(context: Context, key: string, fallback = 0): number {
  return Number(context.req.query(key)) || fallback
}

/** The page that a request asks for. */
export function askedPage<Item>(context: Context, items: readonly Item[], usualSize = 10) {
  return pageOf(items, numberOf(context, 'pageNo', 1), numberOf(context, 'pageSize', usualSize))
}

/** The period in which something called `key` has to lie, to the last second; without one, always. */
export function periodOf(context: Context, key: string): [start: number, end: number] {
  const [start = 0, end = Number.POSITIVE_INFINITY] = [0, 1].map((index) => {
    const text = context.req.query(`${key}[${index}]`)
    return text ? Date.parse(`${text.replace(' ', 'T')}+08:00`) : undefined
  })
  return [start, end + 999]
}

/** What was made in the period that a request asks for. */
export function madeWithin<Item extends { createTime: number }>(context: Context, items: Item[]): Item[] {
  const [start, end] = periodOf(context, 'createTime')
  return items.filter(({ createTime }) => createTime >= start && createTime <= end)
}
