/** How many people make a group. */
export function GroupSizeChip({ userSize }: { userSize: number }) {
  return (
    <span className="inline-block shrink-0 rounded-full bg-accent/8 px-2 text-[11px] text-accent leading-5">
      {userSize}人团
    </span>
  )
}
