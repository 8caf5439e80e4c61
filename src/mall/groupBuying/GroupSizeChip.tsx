/** How many people make a group. */
export function GroupSizeChip({ userSize }: { userSize: number }) {
  return (
    <span className="inline-block shrink-0 rounded-full bg-main/10 px-2 text-[11px] text-main leading-5">
      {userSize}人团
    </span>
  )
}
