import type { LoadedValue } from '#/net/LoadedValue.ts'
import { useNextStep } from './useNextStep.ts'

/**
 * Loads a failed value again when the network returns, or after the login that was missing. A `DataListView` does this
 * for what it shows.
 */
export function useRetryLoading(loaded: LoadedValue<unknown>) {
  useNextStep(loaded.failure, loaded.failure && (() => loaded.refresh()))
}
