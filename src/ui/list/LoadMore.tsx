import { type ReactNode, useEffect, useRef, useState } from 'react'
import { isFailure } from '#/net/PagedListController.ts'
import { type LoadStatus, LoadStatusContext } from './loadStatus.ts'
import { usePullScroll } from './PullScroll.ts'
import { RefreshFooter } from './RefreshFooter.tsx'

interface LoadMoreProps {
  /** Anything that changes with every page that has arrived, such as the last item. */
  after: unknown
  /** Loads the next page; -1 or 1 as its result tells a failure. */
  onLoadMore: () => Promise<unknown>
  footer?: ReactNode
}

/**
 * The foot of a list with further pages. The next page is asked for before the end comes into sight,
 * once after each page; pulling the list up or tapping the failure asks again.
 */
export function LoadMore({ after, onLoadMore, footer = <RefreshFooter /> }: LoadMoreProps) {
  const pull = usePullScroll()
  const foot = useRef<HTMLDivElement>(null)
  const [status, setStatus] = useState<LoadStatus>('idle')
  const loading = useRef(false)

  const load = async () => {
    if (loading.current) return
    loading.current = true
    setStatus('loading')
    let result: unknown
    try {
      result = await onLoadMore()
    } catch (error) {
      console.error(error)
      result = -1
    }
    loading.current = false
    setStatus(isFailure(result) ? 'failed' : 'idle')
  }
  const newestLoad = useRef(load)
  newestLoad.current = load

  useEffect(() => {
    if (!foot.current) return
    const watch = new IntersectionObserver(
      ([entry]) => {
        if (entry?.isIntersecting) void newestLoad.current()
      },
      { root: pull?.scroller, rootMargin: '0px 0px 100% 0px' },
    )
    watch.observe(foot.current)
    return () => watch.disconnect()
  }, [after, pull])

  useEffect(() => {
    if (!pull) return
    const pullUp = {
      arm: (armed: boolean) =>
        setStatus((now) => (now === 'loading' || now === 'failed' ? now : armed ? 'canLoad' : 'idle')),
      load: () => void newestLoad.current(),
    }
    pull.pullUp = pullUp
    return () => {
      if (pull.pullUp === pullUp) pull.pullUp = undefined
    }
  }, [pull])

  return (
    <LoadStatusContext value={status}>
      <div ref={foot} className="h-15">
        {status === 'failed' ? (
          <button type="button" className="block w-full" onClick={load}>
            {footer}
          </button>
        ) : (
          footer
        )}
      </div>
    </LoadStatusContext>
  )
}
