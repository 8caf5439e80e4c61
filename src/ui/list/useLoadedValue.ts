import { useEffect, useEffectEvent, useState } from 'react'
import { LoadedValue } from '#/net/LoadedValue.ts'

/**
 * One thing that is first loaded when its view appears, for views without a state of their own:
 * `<DataListView controller={useLoadedValue(load)} contentBuilder={…} />`.
 */
export function useLoadedValue<Value>(load: () => Promise<Value>) {
  const loadNow = useEffectEvent(load)
  const [loaded] = useState(() => new LoadedValue<Value>(() => loadNow()))
  useEffect(() => void loaded.refresh(), [loaded])
  return loaded
}
