/*
 * Draws the title of goods on a composed card, falling back to dtitle where the title has no text
 * to show. The platform's icon stands within the same paragraph, so it flows with the words and
 * counts toward the clamped lines.
 */
import { shownText } from '#/lib/texts.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { BuildPlatformIcon } from '#/ui/goods/BuildPlatformIcon.tsx'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
import { boldWeight } from '#/ui/style/textStyles.ts'
import type { CardGoods } from './CardGoods.ts'
import { PartFrame } from './PartFrame.tsx'

interface TitleSettings {
  style?: ComponentStyle
  titleSize?: number
  titleBold?: boolean
  /** Most lines. */
  titleLine?: number
  /** The logo of the platform stands before the title. */
  titlePrefix?: boolean
  titlePrefixSize?: number
}

/** A title is always in the middle of its cell's height. */
export function TitlePart({ goods, part }: { goods: CardGoods; part: TitleSettings }) {
  // The default covers undefined alone: a titlePrefix of null hides the icon as false does.
  const { titleSize, titleBold, titleLine, titlePrefix = true, titlePrefixSize } = part
  // Spread last, waliy 0 beats the server's value and gives PartFrame equal rows of 1fr above and
  // below. The inline line clamp likewise beats the single line of the class.
  return (
    <PartFrame style={{ ...part.style, waliy: 0 }}>
      <p
        className="line-clamp-1 wrap-anywhere leading-[1.4]"
        style={{
          WebkitLineClamp: toDoubleOr(titleLine, 1),
          fontSize: toDoubleOr(titleSize, 14),
          fontWeight: titleBold ? boldWeight : undefined,
        }}
      >
        {titlePrefix && (
          <BuildPlatformIcon
            platform={goods.platform}
            shopType={goods.shopType}
            size={toDoubleOr(titlePrefixSize, 14)}
          />
        )}
        {shownText(goods.title) || shownText(goods.dtitle)}
      </p>
    </PartFrame>
  )
}
