import { observer } from 'mobx-react-lite'
import { ClassicPull } from './ClassicPull.tsx'
import { usePullScroll } from './PullScroll.ts'

const looks = {
  idle: { icon: 'arrowDown', text: '下拉刷新' },
  canRefresh: { icon: 'arrowUp', text: '释放开始' },
  refreshing: { icon: 'spinner', text: '刷新中...' },
  completed: { icon: 'check', text: '成功了' },
} as const

interface ClassicPullHeaderProps {
  failText?: string
  /** A second line tells when the page was last brought up to date. */
  showUpdate?: boolean
}

export const ClassicPullHeader = observer(function ClassicPullHeader(props: ClassicPullHeaderProps) {
  const { failText = 'Failed', showUpdate = true } = props
  const pull = usePullScroll()
  const status = pull?.status ?? 'idle'
  const look = status === 'failed' ? { icon: 'close' as const, text: failText } : looks[status]
  const time = (pull?.lastRefresh ?? new Date()).toTimeString().slice(0, 5)
  return <ClassicPull {...look} update={showUpdate ? `最后更新时间 ${time}` : undefined} />
})
