import { type ReactNode, type Ref, useCallback, useState } from 'react'
import { PullScroll, PullScrollContext, usePullScroll } from './PullScroll.ts'
import { RefreshHeader } from './RefreshHeader.tsx'

interface PullRefreshWrapperProps {
  /** Runs when the user pulls down; its result is false when that has failed. */
  onRefresh?: () => Promise<unknown>
  pullDownEnabled?: boolean
  header?: ReactNode
  /** The scrolling element, for a page that scrolls by itself or listens to it. */
  scrollController?: Ref<HTMLDivElement>
  className?: string
  children: ReactNode
}

/**
 * A scroller that refreshes when it is pulled down and gives way at both ends. It fills its parent.
 * Whatever stands in it scrolls with it, clear of the system's bar: a list inside has no scroller of its own.
 */
export function PullRefreshWrapper(props: PullRefreshWrapperProps) {
  return usePullScroll() ? props.children : <PullScroller {...props} />
}

function PullScroller(props: PullRefreshWrapperProps) {
  const { onRefresh, pullDownEnabled = onRefresh !== undefined, scrollController } = props
  const [pull] = useState(() => new PullScroll())
  pull.onRefresh = pullDownEnabled ? onRefresh : undefined
  const attach = useCallback(
    (scroller: HTMLDivElement) => {
      const detach = pull.attach(scroller)
      assign(scrollController, scroller)
      return () => {
        detach()
        assign(scrollController, null)
      }
    },
    [pull, scrollController],
  )
  return (
    <PullScrollContext value={pull}>
      <div
        ref={attach}
        data-scroller
        className={`relative overflow-x-hidden overflow-y-auto overscroll-y-none ${props.className ?? 'h-full'}`}
      >
        <div className="relative min-h-full overflow-clip">
          <div className="relative">
            {pullDownEnabled && (
              <div className="absolute inset-x-0 bottom-full pt-(--pull-inset)">
                {props.header ?? <RefreshHeader />}
              </div>
            )}
            {props.children}
            <div className="h-(--inset-bottom)" />
          </div>
        </div>
      </div>
    </PullScrollContext>
  )
}

function assign(ref: Ref<HTMLDivElement> | undefined, element: HTMLDivElement | null) {
  if (typeof ref === 'function') ref(element)
  else if (ref) ref.current = element
}
