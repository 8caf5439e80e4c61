import { observer } from 'mobx-react-lite'
import { ClassicPull } from './ClassicPull.tsx'
import { usePullScroll } from './PullScroll.ts'

const looksUnderWay = {
  idle: { icon: 'arrowDown', text: '下拉刷新' },
  canRefresh: { icon: 'arrowUp', text: '释放开始' },
  refreshing: { icon: 'spinner', text: '刷新中...' },
} as const

interface ClassicPullHeaderProps {
  doneText?: string
  failText?: string
  /** A second line shows when the page was last updated. */
  showUpdate?: boolean
}

export const ClassicPullHeader = observer(function ClassicPullHeader(props: ClassicPullHeaderProps) {
  const { doneText = '成功了', failText = 'Failed', showUpdate = true } = props
  const pull = usePullScroll()
  const looks = {
    ...looksUnderWay,
    completed: { icon: 'check', text: doneText },
    failed: { icon: 'close', text: failText },
  } as const
  const time = (pull?.lastRefresh ?? new Date()).toTimeString().slice(0, 5)
  return (
    <ClassicPull
      {...looks[pull?.status ?? 'idle']}
      update={showUpdate ? `最后更新时间 ${time}` : undefined}
    />
  )
})
