import { Button } from '#/ui/form/Button.tsx'
import { fade } from '#/ui/style/colours.ts'
import { mixColours } from '#/ui/style/mixColours.ts'
import type { OrderRewardStatus } from './orderRewardStatusFor.ts'

const measures = 'px-3.5 py-[5px] font-semibold text-[13px]'

/** What has become of a reward; while it waits for the user, the button that takes it. */
export function RewardChip({ status, onTake }: { status: OrderRewardStatus; onTake: () => void }) {
  const { label, colour, canTake } = status
  if (!label) return null
  if (canTake) {
    return (
      <Button className={measures} onClick={onTake}>
        {label}
      </Button>
    )
  }
  return (
    <span
      className={`shrink-0 rounded-full ${measures}`}
      style={{ color: mixColours(colour, 70, 'var(--text)'), background: fade(colour, 0.12) }}
    >
      {label}
    </span>
  )
}
