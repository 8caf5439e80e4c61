/*
 * Shows the state of a group as a coloured line and its people as a row of seats. The words follow
 * from the stage, the user's order and the missing people. While the group is open a countdown
 * runs, whose end calls endTime on the state; that moves the stage to over, takes the countdown
 * away and starts the reloading.
 */
import { observer } from 'mobx-react-lite'
import type { HeadRecord } from '#/services/mall/groups.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { missingIn } from '../../../goods/sale/GroupChoice.ts'
import { TimeLeft } from '../../../goods/sections/TimeLeft.tsx'
import type { GroupRecordState } from './GroupRecordState.ts'
import { GroupSeat } from './GroupSeat.tsx'
import { groupStatusLine } from './groupStatusLine.ts'

interface GroupStatusProps {
  state: GroupRecordState
  head: HeadRecord
}

/** What has become of the group, and its people with the seats that are free. */
export const GroupStatus = observer(function GroupStatus({ state, head }: GroupStatusProps) {
  const { stage, orderId, record } = state
  // Serves both the words and the seats, so they agree: with 2 missing, the line asks for 2 more
  // and two free seats follow the members.
  const missing = missingIn(head)
  const { text, icon, colour } = groupStatusLine(stage, orderId > 0, missing)
  // The head has a seat of its own in front of these. Before a record is there the list is empty.
  const members = record.value?.memberRecords ?? []
  return (
    <section className="rounded-xl bg-surface p-4">
      <h2
        className="flex flex-wrap items-center justify-center gap-x-2 gap-y-1.5 font-semibold text-[15px]"
        style={{ color: colour }}
      >
        <Icon name={icon} size={18} />
        {text}
        {stage === 'open' && head.expireTime && (
          <TimeLeft
            end={head.expireTime}
            overText=""
            onEnd={() => state.endTime()}
            className="rounded-sm bg-linear-to-r from-main to-main/70 px-2 font-medium text-on-main leading-5"
          />
        )}
      </h2>
      <ul className="mt-4 flex flex-wrap justify-center gap-2.5">
        <GroupSeat avatar={head.avatar} isHead />
        {members.map(({ avatar }, index) => (
          <GroupSeat key={index} avatar={avatar} />
        ))}
        {Array.from({ length: missing }, (_, index) => (
          <GroupSeat key={`free ${index}`} />
        ))}
      </ul>
    </section>
  )
})
