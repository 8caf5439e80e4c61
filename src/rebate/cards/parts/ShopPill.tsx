/*
 * Draws the name of a shop in a coloured pill, cut off at one line.
 */
import { shownText } from '#/lib/texts.ts'
import { assetUrl } from '#/ui/picture/assets.ts'

/** A shop that stands out, behind a small shop front. */
export function ShopPill({ name }: { name: string | undefined }) {
  // Checked after shownText, so a name such as "null" leaves no pill with an icon alone.
  const shop = shownText(name)
  if (!shop) return null
  return (
    <p className="mt-2 truncate rounded-xl bg-[#ffecec] px-2 text-[#fd4040] text-xs leading-8 dark:bg-[#fd4040]/15">
      <img
        src={assetUrl('assets/images/mall/shop.png')}
        alt=""
        className="mr-1 inline size-3 align-[-0.125em]"
      />
      {shop}
    </p>
  )
}
