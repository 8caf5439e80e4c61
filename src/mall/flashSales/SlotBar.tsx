/*
 * Offers the slots as tabs with their start time and status, and hands a tap on to `state.select`.
 * The status is worked out while rendering, from the observed minute, so a tab changes its text
 * when its slot begins or ends.
 */
import { observer } from 'mobx-react-lite'
import { Icon } from '#/ui/icons/Icon.tsx'
import { RoundTabs } from '#/ui/tabs/RoundTabs.tsx'
import type { MallSeckillListPageState } from './MallSeckillListPageState.ts'

const statusTexts = { toCome: '即将开始', running: '进行中', over: '已结束' }

export const SlotBar = observer(function SlotBar({ state }: { state: MallSeckillListPageState }) {
  const { slots, selected } = state
  // Empty until the first load of goods has brought the slots.
  if (slots.length === 0) return null
  return (
    <div className="flex items-center pl-3">
      <Icon name="bolt" size={24} colour="var(--main)" />
      <div className="min-w-0 flex-1">
        <RoundTabs
          rounds={slots.map((slot) => ({ time: slot.startTime, status: statusTexts[state.phaseOf(slot)] }))}
          selected={selected}
          onSelect={(index) => state.select(index)}
        />
      </div>
    </div>
  )
})
