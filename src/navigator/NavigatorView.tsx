import { observer } from 'mobx-react-lite'
import { type CSSProperties, useDeferredValue, useLayoutEffect, useRef } from 'react'
import type { Entry } from './Entry.ts'
import { PageBoundary } from './PageBoundary.tsx'
import { beginDrag, beginTap, isMisplaced, noteScroll } from './quickTaps.ts'
import { navigatorContext } from './stack.ts'
import { EntryContext } from './useEntry.ts'

/** Draws the stack. Covered pages stay mounted, with their state and their scroll place. */
export const NavigatorView = observer(function NavigatorView() {
  const { entries, open, top, topPage, lowestInSight } = navigatorContext
  const focused = open.findLast((entry) => !entry.leavesFocus)
  const newestPage = entries.indexOf(topPage as Entry)
  return entries.map((entry, index) => (
    <Layer
      key={entry.id}
      entry={entry}
      isTop={entry === top}
      mayHaveFocus={entry === top || entry === focused}
      isCovered={index < lowestInSight}
      isBelowPage={index < newestPage}
    />
  ))
})

interface LayerProps {
  entry: Entry
  isTop: boolean
  mayHaveFocus: boolean
  isCovered: boolean
  /** A newer page lies over it or is coming in. If this one was closed, it waits for that in its place. */
  isBelowPage: boolean
}

const Layer = observer(function Layer(props: LayerProps) {
  const { entry, isTop, isCovered, isBelowPage } = props
  const layer = useRef<HTMLDivElement>(null)
  const movesOut = entry.leaving && !isBelowPage
  useLayoutEffect(() => {
    if (entry.leaving && !movesOut) return
    let isCurrent = true
    void lastMove(layer.current, entry).then(() => isCurrent && navigatorContext.finishMove(entry))
    return () => {
      isCurrent = false
    }
  }, [entry, movesOut])

  // A page starts to move at once; what it shows is drawn while it comes in. One that grows out of a card
  // begins as that card.
  const isDrawnFirst = entry.transition === 'none' || entry.transition === 'grow'
  const view = useDeferredValue(entry.view, isDrawnFirst ? entry.view : null)
  // Below a page nothing can be reached anyway, and to mark a long page takes time that the first frame needs.
  const isInert = useDeferredValue(!props.mayHaveFocus && !isBelowPage)
  const close = () => navigatorContext.close(entry)
  return (
    <div
      ref={layer}
      className={`navigator-layer ${entry.seeThrough ? '' : 'navigator-page'} ${isCovered ? 'navigator-covered' : ''}`}
      data-transition={entry.transition}
      data-leaving={movesOut || undefined}
      data-route={entry.name}
      inert={isInert}
      onPointerDownCapture={beginTap}
      onPointerCancelCapture={beginDrag}
      onScrollCapture={noteScroll}
      onClickCapture={(event) => {
        if (isTop && entry.arrived && !isMisplaced(event)) return
        event.stopPropagation()
        event.preventDefault()
      }}
      style={entry.growsFrom ? ({ '--grows-from': entry.growsFrom } as CSSProperties) : undefined}
    >
      <EntryContext value={entry}>
        <PageBoundary close={entry.seeThrough ? close : undefined}>{view}</PageBoundary>
      </EntryContext>
    </div>
  )
})

/**
 * A page and the loading layer move with their own layer, a dialog within it; what else is animated there may go
 * on for ever.
 */
async function lastMove(layer: HTMLElement | null, { seeThrough, leavesFocus }: Entry) {
  const moves = layer?.getAnimations({ subtree: seeThrough && !leavesFocus }) ?? []
  await Promise.allSettled(moves.map((move) => move instanceof CSSTransition && move.finished))
}
