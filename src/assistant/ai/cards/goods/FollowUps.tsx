/*
 * Renders the questions that `followUps` composes as buttons that wrap onto further lines. A
 * button shows only the short label, while a tap sends the full question to `aiChatStore.ask`.
 */
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { aiChatStore } from '../../AiChatStore.ts'
import { followUps } from './followUps.ts'

interface FollowUpsProps {
  goods: RebateGoodsItem[]
  /** What the user asked for. */
  keyword: string
}

/** Questions about goods, each asked with a tap. */
export function FollowUps({ goods, keyword }: FollowUpsProps) {
  // Labels can serve as keys because they differ within either set of questions that `followUps`
  // returns.
  return (
    <div className="flex flex-wrap gap-2">
      {followUps(goods, keyword).map(([icon, label, question]) => (
        <button
          key={label}
          type="button"
          className="flex min-h-8 items-center gap-1 rounded-2xl border border-main/20 bg-main/8 px-3 font-medium text-main text-xs active:opacity-60"
          onClick={() => aiChatStore.ask(question)}
        >
          <Icon name={icon} size={13} />
          {label}
        </button>
      ))}
    </div>
  )
}
