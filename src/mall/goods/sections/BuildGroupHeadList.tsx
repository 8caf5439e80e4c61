import { observer } from 'mobx-react-lite'
import type { GroupHead } from '#/services/mall/groups.ts'
import { BuildNameInitialAvatar } from '#/ui/picture/BuildNameInitialAvatar.tsx'
import type { GoodsSale } from '../sale/GoodsSale.ts'
import { missingIn } from '../sale/GroupChoice.ts'
import { openSpecSheet } from '../sheet/openSpecSheet.tsx'
import { SectionCard } from './SectionCard.tsx'

/** Groups that wait for others to join; nothing while there are none. */
export const BuildGroupHeadList = observer(function BuildGroupHeadList({ sale }: { sale: GoodsSale }) {
  const { groups, status } = sale
  if (groups.offered.length === 0) return null
  const join = (head: GroupHead) => {
    groups.join(head)
    if (groups.joined) void openSpecSheet(sale)
  }
  return (
    <SectionCard>
      <h2 className="mb-2.5 font-bold">参团列表</h2>
      <ul className="space-y-2">
        {groups.offered.map((head) => (
          <GroupHeadRow
            key={head.id}
            head={head}
            isJoined={groups.joined?.id === head.id}
            isOpen={status === 'open'}
            onJoin={() => join(head)}
          />
        ))}
      </ul>
    </SectionCard>
  )
})

interface GroupHeadRowProps {
  head: GroupHead
  isJoined: boolean
  isOpen: boolean
  onJoin: () => void
}

function GroupHeadRow({ head, isJoined, isOpen, onJoin }: GroupHeadRowProps) {
  const missing = missingIn(head)
  return (
    <li className="flex items-center gap-2">
      <BuildNameInitialAvatar name={head.nickname} address={head.avatar} size={32} />
      <span className="min-w-0 flex-1 truncate text-[13px]">{head.nickname} 的团</span>
      <span className="shrink-0 font-medium text-danger text-xs">还差{missing}人</span>
      <button
        type="button"
        disabled={missing === 0 || !isOpen}
        aria-pressed={isJoined}
        className="finger-sized shrink-0 rounded-full bg-main px-3 py-1 text-on-main text-xs active:brightness-90 disabled:bg-fill disabled:text-muted aria-pressed:bg-main/10 aria-pressed:text-main"
        onClick={onJoin}
      >
        {missing === 0 ? '已满员' : isJoined ? '取消参团' : '去参团'}
      </button>
    </li>
  )
}
