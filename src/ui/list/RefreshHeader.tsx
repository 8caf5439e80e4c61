/*
 * Shows how far a pull to refresh has come, as text or a spinner, from the status of the
 * surrounding `PullScroll`; without one it shows the idle text.
 */
import { observer } from 'mobx-react-lite'
import { Spinner } from '#/ui/Spinner.tsx'
import type { Colour } from '#/ui/style/colours.ts'
import { CrossFade } from './CrossFade.tsx'
import { usePullScroll } from './PullScroll.ts'

interface RefreshHeaderProps {
  color?: Colour
  failText?: string
}

/** What a pulled list shows above its content. */
export const RefreshHeader = observer(function RefreshHeader(props: RefreshHeaderProps) {
  const { color = 'var(--on-page, var(--main))', failText = '刷新失败' } = props
  // `status` is a MobX observable: reading it while an `observer` renders is what makes the header
  // follow later changes.
  const status = usePullScroll()?.status ?? 'idle'
  const texts = { idle: '下拉刷新', canRefresh: '松开刷新', completed: '刷新成功', failed: failText }
  return (
    <CrossFade id={status} millis={400} className="h-14 place-items-center">
      {status === 'refreshing' ? (
        <Spinner colour={color} />
      ) : (
        <span role="status" style={{ color }}>
          {texts[status]}
        </span>
      )}
    </CrossFade>
  )
})
