import { useState } from 'react'
import { ClassicPull } from './ClassicPull.tsx'
import { useLoadStatus } from './loadStatus.ts'

const looks = {
  idle: { icon: 'arrowUp', text: 'Pull to load' },
  canLoad: { icon: 'arrowDown', text: 'Release ready' },
  loading: { icon: 'spinner', text: 'Loading...' },
  failed: { icon: 'close', text: 'Failed' },
} as const

export function ClassicPullFooter() {
  const status = useLoadStatus()
  const [last, setLast] = useState({ status, time: new Date() })
  if (last.status !== status) setLast({ status, time: status === 'idle' ? new Date() : last.time })
  return <ClassicPull {...looks[status]} update={`Last updated at ${last.time.toTimeString().slice(0, 5)}`} />
}
