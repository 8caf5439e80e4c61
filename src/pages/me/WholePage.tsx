import { observer } from 'mobx-react-lite'
import { ClassicPullHeader } from '#/ui/list/ClassicPullHeader.tsx'
import { usePullScroll } from '#/ui/list/PullScroll.ts'

/** The page begins behind the status bar: the header comes out below it, and only while the page is pulled. */
export const WholePagePullHeader = observer(function WholePagePullHeader() {
  const isIdle = usePullScroll()?.status === 'idle'
  return (
    <div
      className="translate-y-(--inset-top)"
      style={{ opacity: isIdle ? 'calc(var(--stretch-top, 0) * 1000)' : undefined }}
    >
      <ClassicPullHeader failText="刷新失败" />
    </div>
  )
})

/** Comes in as the page scrolls, so that nothing shows through between the clock and the battery. */
export function StatusBarStrip() {
  return (
    <div className="sticky top-0 z-10 hidden h-0 supports-[animation-timeline:scroll()]:block">
      <div className="h-(--inset-top) animate-[fade-in_linear_both] bg-page/75 backdrop-blur-lg [animation-range:0_80px] [animation-timeline:scroll()]" />
    </div>
  )
}

/** Scrolls with the page, and reaches far enough up to be there when the page is pulled down. */
export function Glow() {
  return <div className="absolute inset-x-0 -top-100 -z-10 h-170 bg-linear-to-b from-60% from-glow to-page" />
}
