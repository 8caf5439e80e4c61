import { isRetryable } from './RequestFailure.ts'

export interface ArrivedPage<Item> {
  items: Item[]
  /** How many items the list has; undefined where each page brings a cursor for the next. */
  total: number | undefined
  number: number
  cursor: string
  pageSize: number
  hasNext: boolean
}

type Fetch<Item> = (number: number, cursor: string) => Promise<ArrivedPage<Item>>

/** How many pages are asked for at a time. */
const mostAtOnce = 6

/**
 * Loads the pages of a list from the first to the `last`, as far as there are so many, and asks for nothing further
 * once they are not wanted any longer.
 */
export async function fetchPages<Item>(
  last: number,
  fetchPage: Fetch<Item>,
  isWanted: () => boolean,
): Promise<ArrivedPage<Item>[]> {
  const load = async () => {
    let page = await insist(() => fetchPage(1, ''))
    const pages = [page]
    while (page.hasNext && page.number < last && isWanted()) {
      const { number, cursor, total, pageSize } = page
      const end = total === undefined ? number + 1 : Math.min(last, Math.ceil(total / pageSize))
      const length = Math.min(end - number, mostAtOnce)
      const next = Array.from({ length }, (_, index) => insist(() => fetchPage(number + 1 + index, cursor)))
      pages.push(...(await Promise.all(next)))
      page = pages.at(-1) ?? page
    }
    return pages
  }
  const pages = await load()
  // An item that has moved to another page meanwhile may be missing.
  const hasMoved = pages.some(({ total }) => total !== pages[0]?.total)
  return hasMoved && isWanted() ? load() : pages
}

/** Asks once more when a reply gets lost, which would make all others useless. */
async function insist<Reply>(ask: () => Promise<Reply>): Promise<Reply> {
  try {
    return await ask()
  } catch (error) {
    if (!isRetryable(error)) throw error
    return ask()
  }
}
