import { observer } from 'mobx-react-lite'
import { Icon } from '#/ui/icons/Icon.tsx'
import { Spinner } from '#/ui/Spinner.tsx'
import { usePullScroll } from './PullScroll.ts'

interface ClassicPullHeaderProps {
  doneText?: string
  /** A second line tells when the page was last brought up to date. */
  showUpdate?: boolean
}

/** The header of the few lists that say more than `RefreshHeader`. */
export const ClassicPullHeader = observer(function ClassicPullHeader(props: ClassicPullHeaderProps) {
  const { doneText = '成功了', showUpdate = true } = props
  const pull = usePullScroll()
  const { icon, text } = {
    idle: { icon: <Icon name="arrowDown" />, text: '下拉刷新' },
    canRefresh: { icon: <Icon name="arrowUp" />, text: '释放开始' },
    refreshing: { icon: <Spinner colour="var(--text)" />, text: '刷新中...' },
    completed: { icon: <Icon name="check" />, text: doneText },
    failed: { icon: <Icon name="close" />, text: '刷新失败' },
  }[pull?.status ?? 'idle']
  const time = (pull?.lastRefresh ?? new Date()).toTimeString().slice(0, 5)
  return (
    <div className="flex h-14 items-center justify-center gap-4">
      {icon}
      <div role="status" className="text-center">
        <p>{text}</p>
        {showUpdate && <p className="text-muted text-xs">最后更新时间 {time}</p>}
      </div>
    </div>
  )
})
