/*
 * Draws the figure in every state but `failed`, so what stands there during loading is up to the
 * caller's `children`.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import { useNextStep } from '#/ui/list/useNextStep.ts'

interface LoadedFigureProps {
  load: LoadedValue<unknown>
  children: ReactNode
}

/** Shows `children`, or after a failure its text and a button that tries again. */
export const LoadedFigure = observer(function LoadedFigure({ load, children }: LoadedFigureProps) {
  const { status, failure } = load
  // Called before the early return, since React needs the same hooks on each render.
  const { label, go } = useNextStep(failure, status === 'failed' ? () => load.retry() : undefined)
  if (status !== 'failed') return children
  return (
    <button type="button" className="min-h-10 active:opacity-60" onClick={go}>
      {failure?.text} {label}
    </button>
  )
})
