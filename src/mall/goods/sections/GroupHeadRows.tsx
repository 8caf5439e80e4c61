/*
 * Draws one row per group: who leads it, how many people it lacks, the time left and a button to
 * join. The caller passes the groups and the chosen id and handles the tap, while the sale decides
 * whether joining is possible. When the time of a row runs out, the group is reported to the sale
 * as ended.
 */
import { observer } from 'mobx-react-lite'
import type { GroupHead } from '#/services/mall/groups.ts'
import { Button } from '#/ui/form/Button.tsx'
import { BuildNameInitialAvatar } from '#/ui/picture/BuildNameInitialAvatar.tsx'
import type { GoodsSale } from '../sale/GoodsSale.ts'
import { missingIn } from '../sale/GroupChoice.ts'
import { TimeLeft } from './TimeLeft.tsx'

interface GroupHeadRowsProps {
  /**
   * Drawn in the order given, without filtering; a full group stays in the list with a disabled
   * button.
   */
  heads: GroupHead[]
  sale: GoodsSale
  /** The group that the user has chosen; a tap on it deselects it. */
  joinedId?: number
  /**
   * Also called for the group already chosen, so the caller has to tell joining from leaving.
   */
  onJoin: (head: GroupHead) => void
}

/** Groups that others can join, as long as they need people and have time. */
export const GroupHeadRows = observer(function GroupHeadRows(props: GroupHeadRowsProps) {
  const { heads, sale, joinedId, onJoin } = props
  const { groups, status } = sale
  return (
    <ul className="divide-y divide-line">
      {heads.map((head) => {
        // Decides both time and label: at 0 the clock is gone and the button reads 已满员, even for
        // the group the user has chosen, because that case is tested first.
        const missing = missingIn(head)
        // Without a chosen group joinedId is undefined and matches no row.
        const isJoined = head.id === joinedId
        return (
          <li key={head.id} className="flex items-center gap-2 py-2.5">
            <BuildNameInitialAvatar name={head.nickname} address={head.avatar} size={36} />
            <div className="min-w-0 flex-1">
              <p className="truncate text-[13px]">{head.nickname} 的团</p>
              <p className="truncate text-[11px] text-muted">还差{missing}人成团</p>
            </div>
            {missing > 0 && head.expireTime && (
              <TimeLeft
                end={head.expireTime}
                overText="已结束"
                onEnd={() => groups.end(head)}
                className="rounded-sm bg-fill px-1.5 text-muted leading-5"
              />
            )}
            <Button
              look={isJoined ? 'tinted' : 'filled'}
              disabled={status !== 'open' || !groups.canJoin(head)}
              aria-pressed={isJoined}
              className="px-3 py-1 text-xs"
              onClick={() => onJoin(head)}
            >
              {missing === 0 ? '已满员' : isJoined ? '取消参团' : '去参团'}
            </Button>
          </li>
        )
      })}
    </ul>
  )
})
