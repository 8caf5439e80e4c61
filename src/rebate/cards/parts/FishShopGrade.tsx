import { shownText } from '#/lib/texts.ts'

/** The grade of a shop for second-hand goods. */
export function FishShopGrade({ grade }: { grade: number | undefined }) {
  const level = shownText(grade)
  return (
    <span className="mt-2 self-start rounded-lg border border-[#b3e5fc] bg-[#b3e5fc] px-2 py-[3px] font-medium text-[#0277bd] text-xs dark:bg-[#ffeb3b] dark:text-black">
      鱼小铺{level && `L${level}`}
    </span>
  )
}
