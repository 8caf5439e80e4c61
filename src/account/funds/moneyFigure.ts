import { keepTryingNewest } from '#/net/keepTrying.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'

/**
 * An amount of the user's money on a page. While nothing is shown, a failure offers a retry. An amount that is
 * shown already may be wrong after a withdrawal, so its request is repeated until it succeeds.
 */
export function moneyFigure<Value>(
  load: () => Promise<Value>,
  closed: AbortSignal,
  isShown = ({ value }: LoadedValue<Value>) => value !== undefined,
): LoadedValue<Value> {
  const loadForSure = keepTryingNewest(load, closed)
  const figure: LoadedValue<Value> = new LoadedValue(() => (isShown(figure) ? loadForSure() : load()))
  return figure
}
