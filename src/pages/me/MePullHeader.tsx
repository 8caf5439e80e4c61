import { observer } from 'mobx-react-lite'
import { ClassicPullHeader } from '#/ui/list/ClassicPullHeader.tsx'
import { usePullScroll } from '#/ui/list/PullScroll.ts'

/** The page begins behind the status bar: the header comes out below it, and only while the page is pulled. */
export const MePullHeader = observer(function MePullHeader() {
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
