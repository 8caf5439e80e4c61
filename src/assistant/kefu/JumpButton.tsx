/*
 * Draws a button over the chat from the two flags of a ReadingPlace: none at the end, a
 * highlighted bell for a new message, otherwise a muted arrow.
 */
import { observer } from 'mobx-react-lite'
import { Icon } from '#/ui/icons/Icon.tsx'
import type { ReadingPlace } from './ReadingPlace.ts'

/** Leads back to the newest message when the user reads further up. */
export const JumpButton = observer(function JumpButton({ place }: { place: ReadingPlace }) {
  const { isAtEnd, hasNewMessage } = place
  if (isAtEnd) return null
  // goToEnd is handed over detached from `place`, so it must work without being called on it.
  return (
    <button
      type="button"
      className={`absolute bottom-3 left-1/2 flex -translate-x-1/2 items-center gap-1 rounded-[20px] border border-line bg-surface px-4 py-2 text-[13px] shadow-md active:opacity-60 ${hasNewMessage ? 'text-main' : 'text-muted'}`}
      onClick={place.goToEnd}
    >
      <Icon name={hasNewMessage ? 'bellRinging' : 'arrowDown'} size={16} />
      {hasNewMessage ? '有新消息' : '回到底部'}
    </button>
  )
})
