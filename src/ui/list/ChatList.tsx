import { type ReactNode, useEffect, useState } from 'react'
import { Spinner } from '#/ui/Spinner.tsx'
import { ChatScroll } from './ChatScroll.ts'
import { FarRows } from './FarRows.tsx'
import { LoadMore } from './LoadMore.tsx'
import { useLoadStatus } from './loadStatus.ts'

interface ChatListProps {
  /** What was said, the oldest first, each with a key. */
  children: ReactNode
  /** Loads older messages; its result is false when that has failed. Leave it out when there are none. */
  onLoadOlder?: () => Promise<unknown>
  /** Changes with every page of older messages that has arrived, such as the first message. */
  oldest?: unknown
  /** Each time that this changes, the list goes to its end: the user has said something. */
  callToEnd: unknown
  /** Whether a short conversation begins at the top; else it ends at the bottom. */
  fromTop?: boolean
  /** Runs when the end comes into sight or leaves it. Give the same function each time. */
  onEndInSight?: (isInSight: boolean) => void
}

/**
 * A conversation: it stays at its end while that is in sight. Wherever else the user reads, nothing moves when
 * something is said or older messages come in above. Nor does it under a finger, which would miss what it taps.
 */
export function ChatList(props: ChatListProps) {
  const { children, onLoadOlder, oldest, callToEnd, fromTop, onEndInSight } = props
  const [scroll] = useState(() => new ChatScroll(onEndInSight))
  useEffect(() => {
    if (callToEnd) scroll.goToEnd()
  }, [callToEnd, scroll])
  return (
    <div
      ref={scroll.attach}
      role="log"
      data-scroller
      className="flex h-full flex-col-reverse overflow-y-auto overscroll-contain"
      onScroll={() => scroll.look()}
      onPointerDown={({ pointerType }) => pointerType === 'touch' && scroll.hold()}
      onPointerUp={() => scroll.letGo()}
      onPointerCancel={() => scroll.follow()}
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

function OlderMessages() {
  const status = useLoadStatus()
  return (
    <span className="flex justify-center text-muted text-xs">
      {status === 'loading' && <Spinner size={20} />}
      {status === 'failed' && '加载失败 点击重试'}
    </span>
  )
}
