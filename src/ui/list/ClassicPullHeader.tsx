import { observer } from 'mobx-react-lite'
import { ClassicPull } from './ClassicPull.tsx'
import { usePullScroll } from './PullScroll.ts'

const looks = {
  idle: { icon: 'arrowDown', text: '下拉刷新' },
  canRefresh: { icon: 'arrowUp', text: '释放开始' },
  refreshing: { icon: 'spinner', text: '刷新中...' },
  completed: { icon: 'check', text: '成功了' },
  failed: { icon: 'close', text: 'Failed' },
} as const

export const ClassicPullHeader = observer(function ClassicPullHeader() {
  const pull = usePullScroll()
  const time = (pull?.lastRefresh ?? new Date()).toTimeString().slice(0, 5)
  return <ClassicPull {...looks[pull?.status ?? 'idle']} update={`最后更新时间 ${time}`} />
})
