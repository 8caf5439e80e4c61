import { createContext, useContext, useEffect, useRef, useState } from 'react'
import { appLog } from '#/net/appLog.ts'

/** Counts how often the page was pulled down; a component loads again when it changes. */
export const PageRefresh = createContext(0)

/**
 * The data of one component. Every component loads its own, side by side with its neighbours, and
 * draws nothing until it has come. What is on screen stays until a refresh brings something new.
 * Another `generation` loads it anew without one.
 */
export function useComponentData<Data>(
  load: () => Promise<Data | null | undefined>,
  generation = 0,
): Data | undefined {
  const refresh = useContext(PageRefresh)
  const [data, setData] = useState<Data>()
  const newestLoad = useRef(load)
  newestLoad.current = load
  useEffect(() => {
    let isNewest = true
    newestLoad.current().then(
      (loaded) => isNewest && loaded && setData(loaded),
      (error) => appLog('装修报错err:', error),
    )
    return () => {
      isNewest = false
    }
  }, [refresh, generation])
  return data
}
