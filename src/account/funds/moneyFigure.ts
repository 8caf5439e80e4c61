import { keepTryingNewest } from '#/net/keepTrying.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'

/**
 * What a page tells of the user's money. While nothing is shown, a failure offers to load it again; what is shown
 * already may be wrong after a withdrawal, and is asked for until it comes.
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
