import { usePageState } from '#/navigator/usePageState.ts'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { useReturnIntoSight } from '#/ui/useReturnIntoSight.ts'
import { moneyFigure } from './moneyFigure.ts'

/** Loads an amount of the user's money when a page opens or is seen again, and after each withdrawal. */
export function useMoneyFigure<Value>(
  load: () => Promise<Value>,
  isShown?: () => boolean,
): LoadedValue<Value> {
  const figure = usePageState((closed) => {
    const figure = moneyFigure(load, closed, isShown)
    userRefreshNotifier.onChange(closed, () => figure.refresh())
    return figure
  })
  useReturnIntoSight(() => void figure.refresh())
  return figure
}
