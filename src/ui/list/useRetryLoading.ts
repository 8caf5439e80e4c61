import type { LoadedValue } from '#/net/LoadedValue.ts'
import { useRetryOnConnection } from './useRetryOnConnection.ts'

/** Loads a failed value again when the network returns. A `DataListView` does this for what it shows. */
export function useRetryLoading(loaded: LoadedValue<unknown>) {
  useRetryOnConnection(loaded.failure ? () => loaded.refresh() : undefined)
}
