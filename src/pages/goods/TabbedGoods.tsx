import { Activity, type CSSProperties, type Touch, type TouchEvent, useRef, useState } from 'react'
import type { DirPageState } from '../DirPageState.ts'
import { ConfiguredGoodsList } from './ConfiguredGoodsList.tsx'
import type { GoodsTab } from './goodsListSettings.ts'
import { ListPlaces } from './ListPlaces.ts'
import { ListTabStrip } from './ListTabStrip.tsx'

/**
 * The goods lists of a page, each under its tab. A list is loaded when its tab is first opened, and kept
 * with its place from then on.
 */
export function TabbedGoods({ state, tabs }: { state: DirPageState; tabs: GoodsTab[] }) {
  const [selected, setSelected] = useState(0)
  const [opened, setOpened] = useState<ReadonlySet<number>>(new Set([0]))
  const [places] = useState(() => new ListPlaces())
  const [entrance, setEntrance] = useState<CSSProperties>()

  const select = (index: number) => {
    if (index === selected || !tabs[index]) return
    places.leave(selected)
    setSelected(index)
    setOpened(new Set([...opened, index]))
    setEntrance({
      '--slide-from': index > selected ? '48px 0' : '-48px 0',
      animation: 'slide-in 250ms var(--ease-out-cubic), fade-in 250ms ease',
    } as CSSProperties)
  }

  return (
    <>
      <ListTabStrip
        items={tabs.map(({ tab }) => tab)}
        selected={selected}
        onSelect={select}
        places={places}
      />
      <div className="min-h-[calc(100cqh-60px)]" {...useSideSwipe((step) => select(selected + step))}>
        {tabs.map(
          ({ settings }, index) =>
            opened.has(index) && (
              <Activity key={index} mode={index === selected ? 'visible' : 'hidden'}>
                <div style={entrance}>
                  <ConfiguredGoodsList state={state} settings={settings} />
                </div>
              </Activity>
            ),
        )}
      </div>
    </>
  )
}

const shortestSwipe = 60

/**
 * Notices a finger that is drawn across and has not scrolled: `step` is 1 to the left, which brings the next page, and
 * -1 to the right. Most web views end the pointer of such a finger at once, but not its touch.
 */
function useSideSwipe(onSwipe: (step: 1 | -1) => void) {
  const start = useRef<Touch>(null)
  const scrolled = useRef(0)
  const notePlace = ({ changedTouches }: TouchEvent) => {
    const down = (changedTouches[0]?.clientY ?? 0) - (start.current?.clientY ?? 0)
    scrolled.current = Math.max(scrolled.current, Math.abs(down))
  }
  return {
    onTouchStart: ({ touches }: TouchEvent) => {
      start.current = touches.length === 1 ? (touches[0] as Touch) : null
      scrolled.current = 0
    },
    onTouchMove: notePlace,
    onTouchEnd: (event: TouchEvent) => {
      const end = event.changedTouches[0]
      if (!start.current || !end) return
      notePlace(event)
      const across = end.clientX - start.current.clientX
      if (Math.abs(across) < Math.max(shortestSwipe, 2 * scrolled.current)) return
      onSwipe(across < 0 ? 1 : -1)
    },
  }
}
