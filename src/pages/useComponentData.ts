import { createContext, useContext, useLayoutEffect, useRef, useState } from 'react'
import { appLog } from '#/net/appLog.ts'
import { keepTrying } from '#/net/keepTrying.ts'
import { hasReplied } from '#/net/RequestFailure.ts'

/** One load of the whole page. A component loads again with each new one, and adds its own load to it. */
export class PageLoad {
  readonly #loads: Promise<unknown>[] = []

  add(load: Promise<unknown>) {
    this.#loads.push(load)
  }

  /** Whether anything has come, or nothing had to. */
  async hasArrived(): Promise<boolean> {
    const results = await Promise.allSettled(this.#loads)
    return results.length === 0 || results.some(({ status }) => status === 'fulfilled')
  }
}

export const PageRefresh = createContext(new PageLoad())

/** After that without a reply, a component gives its room to the rest of the page until something comes. */
const longestWait = 10_000

/**
 * The data of one component; undefined while it is on its way, null when nothing comes or an empty list. Every
 * component loads its own, side by side with its neighbours. What is on screen stays until a refresh brings
 * something new. Another `generation` loads it anew without one.
 */
export function useComponentData<Data>(
  load: () => Promise<Data | null | undefined>,
  generation = 0,
): Data | null | undefined {
  const refresh = useContext(PageRefresh)
  const [data, setData] = useState<Data | null>()
  const newestLoad = useRef(load)
  newestLoad.current = load
  // Before the first frame, which takes a moment to draw.
  useLayoutEffect(() => {
    const next = new AbortController()
    const show = (loaded?: Data | null) => {
      if (next.signal.aborted) return
      const isEmpty = Array.isArray(loaded) && loaded.length === 0
      setData((present) => (isEmpty ? null : loaded || present || null))
    }
    const loadForPage = () => {
      const loading = newestLoad.current()
      refresh.add(loading)
      loading.catch((error) => hasReplied(error) && show())
      return loading
    }
    keepTrying(loadForPage, next.signal).then(show, (error) => appLog('装修报错err:', error))
    const wait = setTimeout(show, longestWait)
    return () => {
      clearTimeout(wait)
      next.abort()
    }
  }, [refresh, generation])
  return data
}
