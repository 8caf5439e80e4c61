/*
 * Draws one round seat of a group, taken or free. A person icon lies beneath, and a member's
 * picture covers it once loaded. The head of the group gets a badge at the lower edge.
 */
import { Icon } from '#/ui/icons/Icon.tsx'
import { resolveImageUrl } from '#/ui/picture/resolveImageUrl.ts'

interface GroupSeatProps {
  /** The member's picture; without it the seat is free. */
  avatar?: string
  /** Whether the member has opened the group. */
  isHead?: boolean
}

/** A place in a group. */
export function GroupSeat({ avatar, isHead }: GroupSeatProps) {
  const url = resolveImageUrl(avatar)
  // Goes by the avatar, not by the resolved address: a member with an empty avatar still takes a
  // seat and shows the icon.
  const isFree = avatar === undefined
  return (
    <li
      className={`relative grid size-11 place-items-center rounded-full border-2 border-[#edc36c] bg-raised ${isFree ? 'border-dashed text-faint' : 'text-muted'}`}
    >
      <span className="sr-only">{isFree ? '虚位以待' : '团员'}</span>
      <Icon name="person" size={22} />
      {url && (
        <img
          alt=""
          src={url}
          className="absolute inset-0 size-full rounded-full object-cover opacity-0 data-[state=loaded]:opacity-100"
        />
      )}
      {isHead && (
        <span className="absolute -bottom-1.5 whitespace-nowrap rounded-lg bg-linear-to-r from-[#f3dfb1] to-[#ecbe60] px-1.5 text-[#8b5a00] text-[9px] leading-3.5">
          团长
        </span>
      )}
    </li>
  )
}
