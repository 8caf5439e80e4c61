/*
 * Draws a row of overlapping faces and a count from a value that loads elsewhere. As an observer
 * it draws again when participants.value changes, so the parent need not watch it. The row has a
 * fixed height, and what is below it does not move when the data arrives.
 */
import { observer } from 'mobx-react-lite'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import type { CombinationSummary } from '#/services/mall/groups.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'

/**
 * The last place is for the dots: 6 addresses give six faces, while 7 or more give six faces and
 * the dots.
 */
const most = 7

/** How many people buy together, and the faces of some. Its room is kept until that is known. */
export const ParticipantsView = observer(function ParticipantsView({
  participants,
}: {
  participants: LoadedValue<CombinationSummary>
}) {
  // Without a value there are no faces and userCount is undefined, which leaves the row empty. A
  // count of 0 is still shown, as the check is against undefined.
  const { avatars = [], userCount } = participants.value ?? {}
  return (
    <div className="flex h-12 items-start justify-center gap-2">
      <div className="flex pl-2">
        {avatars.slice(0, most).map((address, index) => (
          <span
            key={index}
            className="-ml-2 grid size-6 place-items-center overflow-hidden rounded-full border border-surface bg-raised text-[10px] text-muted"
          >
            {index === most - 1 ? '···' : <NetworkImageView address={address} width={22} height={22} />}
          </span>
        ))}
      </div>
      {userCount !== undefined && (
        <span className="rounded-full bg-linear-to-r from-main to-main/70 px-2.5 text-on-main text-xs leading-6">
          {userCount}人参与
        </span>
      )}
    </div>
  )
})
