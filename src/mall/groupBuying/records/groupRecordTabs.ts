import { groupStatus } from '#/services/mall/groups.ts'
import type { Colour } from '#/ui/style/colours.ts'

interface GroupRecordTab {
  title: string
  /** The status of the groups that the tab lists; undefined for all. */
  filter: number | undefined
  colour: Colour
}

const all: GroupRecordTab = { title: '全部', filter: undefined, colour: 'var(--muted)' }

export const groupRecordTabs: GroupRecordTab[] = [
  all,
  { title: '进行中', filter: groupStatus.open, colour: 'var(--main)' },
  { title: '拼团成功', filter: groupStatus.complete, colour: '#4caf50' },
  { title: '拼团失败', filter: groupStatus.failed, colour: 'var(--danger)' },
]

/** The tab under which a group stands, which also names its status. */
export const tabOfGroup = (status: number) => groupRecordTabs.find(({ filter }) => filter === status) ?? all
