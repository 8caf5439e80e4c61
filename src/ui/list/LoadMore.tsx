import { type ReactNode, useEffect, useEffectEvent, useReducer, useRef, useState } from 'react'
import { type LoadStatus, LoadStatusContext } from './loadStatus.ts'
import { usePullScroll } from './PullScroll.ts'
import { RefreshFooter } from './RefreshFooter.tsx'
import { scrollerOf } from './scroller.ts'
import { useRetryOnConnection } from './useRetryOnConnection.ts'

interface LoadMoreProps {
  /** Anything that changes with every page that has arrived, such as the list of items. */
  after: unknown
  /** Loads the next page; its result is false when that has failed. */
  onLoadMore: () => Promise<unknown>
  footer?: ReactNode
}

/**
 * The end of a list with further pages. The next page is asked for before the end comes into sight,
 * once after each page; pulling the list up or a tap asks for it too.
 */
export function LoadMore({ after, onLoadMore, footer = <RefreshFooter /> }: LoadMoreProps) {
  const pull = usePullScroll()
  const foot = useRef<HTMLButtonElement>(null)
  const isLoading = useRef(false)
  /** The next page was asked for again while one was loading, whose reply a refresh may have made useless. */
  const isWaiting = useRef(false)
  const [looks, lookAgain] = useReducer((count: number) => count + 1, 0)
  const [status, setStatus] = useState<LoadStatus>('idle')

  const load = async () => {
    isWaiting.current = isLoading.current
    if (isLoading.current) return
    isLoading.current = true
    setStatus('loading')
    const result = await onLoadMore().catch((error: unknown) => {
      console.error(error)
      return false
    })
    isLoading.current = false
    setStatus(result === false ? 'failed' : 'idle')
    if (isWaiting.current && result !== false) lookAgain()
  }
  const loadNow = useEffectEvent(() => void load())
  useRetryOnConnection(status === 'failed' ? load : undefined)

  useEffect(() => {
    if (!foot.current) return
    setStatus((now) => (now === 'failed' ? 'idle' : now))
    const watch = new IntersectionObserver((changes) => changes.at(-1)?.isIntersecting && loadNow(), {
      root: scrollerOf(foot.current),
      rootMargin: '100% 0px',
    })
    watch.observe(foot.current)
    return () => watch.disconnect()
  }, [after, looks, pull])

  useEffect(() => {
    if (!pull) return
    const arm = (armed: boolean) =>
      setStatus((now) => (now === 'loading' ? now : armed ? 'canLoad' : now === 'canLoad' ? 'idle' : now))
    const pullUp = { arm, load: () => loadNow() }
    pull.pullUp = pullUp
    return () => {
      if (pull.pullUp === pullUp) pull.pullUp = undefined
    }
  }, [pull])

  return (
    <LoadStatusContext value={status}>
      <button
        ref={foot}
        type="button"
        disabled={status === 'loading'}
        className="block h-15 w-full"
        onClick={load}
      >
        {footer}
      </button>
    </LoadStatusContext>
  )
}
