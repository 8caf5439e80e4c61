import { type ReactNode, useRef, useState } from 'react'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { scrolledBeyondTop } from '#/ui/list/scroller.ts'
import type { Colour } from '#/ui/style/colours.ts'
import { TabStrip } from '#/ui/tabs/TabStrip.tsx'
import { BackArrow } from './BackArrow.tsx'
import { BackDisc } from './BackDisc.tsx'

interface Section {
  title: string
  view: ReactNode
}

interface SectionPageProps {
  /** One below the other; each has a tab. */
  sections: Section[]
  /** Of the line under the chosen tab. */
  accent?: Colour
  onRefresh: () => Promise<unknown>
  /** Stands at the end of the page. */
  children?: ReactNode
}

/** The bar comes once the page has scrolled so far. */
const barFrom = 100
/** A tapped section goes so far under the bar that it counts as the one in sight. */
const overlap = 8

/** A long page that begins with a picture. Once that has scrolled away, a bar leads to the sections of the page. */
export function SectionPage({ sections, accent, onRefresh, children }: SectionPageProps) {
  const scroller = useRef<HTMLDivElement>(null)
  const bar = useRef<HTMLElement>(null)
  const views = useRef<(HTMLElement | null)[]>([])
  const [hasBar, showBar] = useState(false)
  const [selected, setSelected] = useState(0)

  /** How far a section has gone under the bar; negative while it has not reached that. */
  const depthOf = (index: number) => {
    const view = views.current[index]
    if (!scroller.current || !view) return Number.NEGATIVE_INFINITY
    return scrolledBeyondTop(scroller.current, view) + (bar.current?.offsetHeight ?? 0)
  }
  const follow = () => {
    showBar((scroller.current?.scrollTop ?? 0) >= barFrom)
    setSelected(sections.findLastIndex((_, index) => depthOf(index) > 0))
  }
  const leadTo = (index: number) => {
    if (index === 0) scroller.current?.scrollTo(0, 0)
    else scroller.current?.scrollBy(0, overlap - depthOf(index))
  }

  return (
    <div className="h-full [--pull-inset:var(--inset-top)]" onScrollCapture={follow}>
      <PullRefreshWrapper scrollController={scroller} onRefresh={onRefresh} className="isolate h-full">
        {sections.map(({ title, view }, index) => (
          <section
            key={title}
            ref={(element) => {
              views.current[index] = element
            }}
            aria-label={title}
          >
            {view}
          </section>
        ))}
        {children}
      </PullRefreshWrapper>
      <header
        ref={bar}
        className={`absolute inset-x-0 top-0 flex h-[calc(var(--inset-top)+56px)] items-center px-2 pt-(--inset-top) transition-colors ${hasBar ? 'bg-surface' : 'pointer-events-none'}`}
      >
        {hasBar && (
          <>
            <BackArrow className="w-12" />
            <TabStrip
              labels={sections.map(({ title }) => (
                <span key={title} className="inline-block">
                  {title}
                </span>
              ))}
              selected={selected}
              onSelect={leadTo}
              indicator={{ color: accent }}
              className="mx-auto h-11"
              tabClass="px-5 text-muted transition-colors aria-selected:font-semibold aria-selected:text-text"
            />
            <span className="w-12" />
          </>
        )}
      </header>
      {!hasBar && <BackDisc />}
    </div>
  )
}
