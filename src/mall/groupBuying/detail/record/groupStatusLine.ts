import type { IconName } from '#/ui/icons/Icon.tsx'
import type { Colour } from '#/ui/style/colours.ts'

/** `over`: its time is up, but the server has not closed it yet. */
export type GroupStage = 'open' | 'over' | 'complete' | 'failed'

interface StatusLine {
  /** What members of the group read, and what others read. */
  texts: [member: string, other: string]
  icon: IconName
  colour: Colour
}

const lines: Record<Exclude<GroupStage, 'open'>, StatusLine> = {
  complete: {
    texts: ['恭喜您~拼团成功', '抱歉~该团已满员'],
    icon: 'checkCircle',
    colour: '#42b111',
  },
  failed: { texts: ['拼团超时，已自动退款', '该团已解散'], icon: 'info', colour: 'var(--accent)' },
  over: {
    texts: ['拼团已结束，请关注下次活动', '拼团已结束，请关注下次活动'],
    icon: 'info',
    colour: 'var(--accent)',
  },
}

/** The state of a group in words, with an icon and a colour. */
export function groupStatusLine(stage: GroupStage, isMember: boolean, missing: number) {
  if (stage === 'open') {
    return { text: `还差${missing}人拼团成功`, icon: 'people', colour: 'var(--main)' } as const
  }
  const { texts, icon, colour } = lines[stage]
  return { text: texts[isMember ? 0 : 1], icon: stage === 'complete' && !isMember ? 'info' : icon, colour }
}
