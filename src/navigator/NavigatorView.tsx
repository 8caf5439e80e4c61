import { observer } from 'mobx-react-lite'
import { Component, type ReactNode, Suspense } from 'react'
import type { Entry } from './Entry.ts'
import { navigatorContext } from './stack.ts'
import { EntryContext } from './useEntry.ts'

/** Draws the stack. Covered pages stay mounted, with their state and their scroll place. */
export const NavigatorView = observer(function NavigatorView({ fallback }: { fallback: ReactNode }) {
  const { entries } = navigatorContext
  const lowestInSight = entries.findLastIndex((entry) => entry.arrived && !entry.seeThrough && !entry.leaving)
  return entries.map((entry, index) => (
    <Layer key={entry.id} entry={entry} covered={index < lowestInSight} fallback={fallback} />
  ))
})

const Layer = observer(function Layer(props: { entry: Entry; covered: boolean; fallback: ReactNode }) {
  const { entry, covered } = props
  const isTop = entry === navigatorContext.top
  return (
    <div
      className={`navigator-layer ${covered ? 'navigator-covered' : ''}`}
      data-transition={entry.transition}
      data-leaving={entry.leaving || undefined}
      data-route={entry.name}
      inert={!isTop}
      onAnimationEnd={(event) => {
        if (event.target !== event.currentTarget) return
        if (entry.leaving) navigatorContext.remove(entry)
        else entry.arrived = true
      }}
    >
      <EntryContext value={entry}>
        <PageBoundary entry={entry}>
          <Suspense fallback={entry.seeThrough ? null : props.fallback}>{entry.view}</Suspense>
        </PageBoundary>
      </EntryContext>
    </div>
  )
})

/** A page that fails to draw leaves the stack usable: it says so and can be left with the back key. */
class PageBoundary extends Component<{ entry: Entry; children: ReactNode }, { failed: boolean }> {
  override state = { failed: false }

  static getDerivedStateFromError() {
    return { failed: true }
  }

  override render() {
    if (!this.state.failed) return this.props.children
    return (
      <button type="button" className="navigator-failed" onClick={() => this.setState({ failed: false })}>
        页面出错了，点击重试
      </button>
    )
  }
}
