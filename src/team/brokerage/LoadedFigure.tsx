import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import { useRetryLoading } from '#/ui/list/useRetryLoading.ts'

interface LoadedFigureProps {
  load: LoadedValue<unknown>
  children: ReactNode
}

/** A figure that could not be loaded is not missing: a tap asks for it again, and so does a new connection. */
export const LoadedFigure = observer(function LoadedFigure({ load, children }: LoadedFigureProps) {
  useRetryLoading(load)
  if (load.status !== 'failed') return children
  return (
    <button type="button" className="min-h-10 active:opacity-60" onClick={() => load.retry()}>
      {load.failure} 点击重试
    </button>
  )
})
