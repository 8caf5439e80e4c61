import { usePageState } from '#/navigator/usePageState.ts'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { moneyFigure } from './moneyFigure.ts'

/** Loads an amount of the user's money when a page opens, and again after each withdrawal. */
export function useMoneyFigure<Value>(
  load: () => Promise<Value>,
  isShown?: () => boolean,
): LoadedValue<Value> {
  return usePageState((closed) => {
    const figure = moneyFigure(load, closed, isShown)
    userRefreshNotifier.onChange(closed, () => figure.refresh())
    return figure
  })
}
