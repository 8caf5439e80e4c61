import type { LoadedValue } from '#/net/LoadedValue.ts'
import { useRetryOnConnection } from './useRetryOnConnection.ts'

/** For what is shown without a `DataListView`: once it has failed, it comes by itself when the network returns. */
export function useRetryLoading(loaded: LoadedValue<unknown>) {
  useRetryOnConnection(loaded.failure ? () => loaded.refresh() : undefined)
}
