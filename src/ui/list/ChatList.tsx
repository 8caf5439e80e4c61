import { type PointerEvent, type ReactNode, useEffect, useRef } from 'react'
import { Spinner } from '#/ui/Spinner.tsx'
import { FarRows } from './FarRows.tsx'
import { LoadMore } from './LoadMore.tsx'
import { useLoadStatus } from './loadStatus.ts'

interface ChatListProps {
  /** What was said, the oldest first, each with a key. */
  children: ReactNode
  /** Brings what was said before; false as its result tells a failure. Nothing when there is no more. */
  onLoadOlder?: () => Promise<unknown>
  /** Changes with every page of older messages that has arrived, such as the first message. */
  oldest?: unknown
  /** Each time that this changes, the list goes to its end: the user has said something. */
  callToEnd: unknown
  /** Whether a short conversation begins at the top; else it ends at the bottom. */
  fromTop?: boolean
  /** Told when the end comes into sight or leaves it. */
  onEndInSight?: (isInSight: boolean) => void
}

/** The user need not be there to the pixel. */
const nearEnd = 50
const glideMillis = 200
/** After the finger has gone. */
const tapComesWithin = 100

/**
 * A conversation: it stays at its end while that is in sight. Wherever else the user reads, nothing moves when
 * something is said or older messages come in above. Nor does it under a finger, which would miss what it taps.
 */
export function ChatList(props: ChatListProps) {
  const { children, onLoadOlder, oldest, callToEnd, fromTop, onEndInSight } = props
  const scroller = useRef<HTMLDivElement>(null)
  const isAtEnd = useRef(true)
  const isHeld = useRef(false)

  const look = () => {
    if (!scroller.current || isHeld.current) return
    // A scroller whose content is turned round counts from its end, downwards.
    const isNear = scroller.current.scrollTop >= -nearEnd
    if (isNear === isAtEnd.current) return
    isAtEnd.current = isNear
    // Further up, the browser holds what is in sight while something changes below it.
    scroller.current.style.overflowAnchor = isNear ? 'none' : 'auto'
    onEndInSight?.(isNear)
  }

  const hold = ({ pointerType }: PointerEvent) => {
    const list = scroller.current
    if (!list || pointerType !== 'touch') return
    isHeld.current = true
    // At the very end the browser would hold nothing.
    list.scrollTop = Math.min(list.scrollTop, -1)
    list.style.overflowAnchor = 'auto'
  }

  const letGo = () => {
    isHeld.current = false
    if (isAtEnd.current && scroller.current) glideToEnd(scroller.current)
  }

  /** The finger scrolls. */
  const follow = () => {
    isHeld.current = false
    if (isAtEnd.current && scroller.current) scroller.current.style.overflowAnchor = 'none'
    look()
  }

  useEffect(() => {
    if (callToEnd && scroller.current) glideToEnd(scroller.current)
  }, [callToEnd])

  return (
    <div
      ref={scroller}
      role="log"
      data-scroller
      className="flex h-full flex-col-reverse overflow-y-auto overscroll-contain"
      style={{ overflowAnchor: 'none' }}
      onScroll={look}
      onPointerDown={hold}
      onPointerUp={() => setTimeout(letGo, tapComesWithin)}
      onPointerCancel={follow}
    >
      <div className={fromTop ? 'mb-auto' : 'py-2'}>
        {onLoadOlder && (
          // Else the browser held this in its place while messages come in below it.
          <div style={{ overflowAnchor: 'none' }}>
            <LoadMore after={oldest} onLoadMore={onLoadOlder} footer={<OlderMessages />} />
          </div>
        )}
        <FarRows>{children}</FarRows>
      </div>
    </div>
  )
}

/** The browser's own way there would stop as soon as something is said. */
function glideToEnd(scroller: HTMLElement) {
  const from = scroller.scrollTop
  const start = performance.now()
  const isInstant = matchMedia('(prefers-reduced-motion: reduce)').matches
  scroller.style.overflowAnchor = 'none'
  const move = (now: number) => {
    // A finger holds it.
    if (scroller.style.overflowAnchor !== 'none') return
    const rest = isInstant ? 0 : Math.max(1 - (now - start) / glideMillis, 0)
    scroller.scrollTop = from * rest ** 2
    if (rest > 0) requestAnimationFrame(move)
  }
  requestAnimationFrame(move)
}

function OlderMessages() {
  const status = useLoadStatus()
  return (
    <span className="flex justify-center text-muted text-xs">
      {status === 'loading' && <Spinner size={20} />}
      {status === 'failed' && '加载失败 点击重试'}
    </span>
  )
}
