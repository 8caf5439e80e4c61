import { shownText } from '#/lib/texts.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { BuildPlatformIcon } from '#/ui/goods/BuildPlatformIcon.tsx'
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
  const { titleSize = 14, titleBold, titleLine = 1, titlePrefix = true, titlePrefixSize } = part
  return (
    <PartFrame style={{ ...part.style, waliy: 0 }}>
      <p
        className="line-clamp-1 wrap-anywhere leading-[1.4]"
        style={{
          WebkitLineClamp: titleLine,
          fontSize: titleSize,
          fontWeight: titleBold ? boldWeight : undefined,
        }}
      >
        {titlePrefix && (
          <BuildPlatformIcon platform={goods.platform} shopType={goods.shopType} size={titlePrefixSize} />
        )}
        {shownText(goods.title) || shownText(goods.dtitle)}
      </p>
    </PartFrame>
  )
}
