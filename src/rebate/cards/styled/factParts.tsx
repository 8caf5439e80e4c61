/*
 * Makes the views for sales, distance, shop and brand from one factory. Each call names the word
 * its settings begin with, a function for the text and, for some, one for the icon. At render the
 * component works out both from the goods, returns nothing if both are missing, and reads its
 * settings under joined names such as saleSize.
 */
import type { ReactNode } from 'react'
import { isNotBlank, shownText } from '#/lib/texts.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { countText, distanceText } from '#/ui/goods/goodsTexts.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { IconFromConfig } from '#/ui/picture/BuildIconFromUrl.tsx'
import { darkModeTextColor } from '#/ui/style/colours.ts'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
import { boldWeight } from '#/ui/style/textStyles.ts'
import type { CardGoods } from './CardGoods.ts'
import { PartFrame } from './PartFrame.tsx'

/** With these words the settings of a fact begin: `shopSize`, `brandColor` … */
type Fact = 'sale' | 'distance' | 'shop' | 'brand'

/**
 * The keys are built from the four words: five text endings give 20 optional texts, two number
 * endings give 8 numbers, and Bold gives 4 booleans. A new word in Fact gains all of these at
 * once.
 */
type FactSettings = { style?: ComponentStyle; saleLogo?: boolean } & {
  [Key in `${Fact}${'Align' | 'Position' | 'Prefix' | 'Color' | 'LogoUrl'}`]?: string
} & { [Key in `${Fact}${'Size' | 'LogoSize'}`]?: number } & { [Key in `${Fact}Bold`]?: boolean }

/**
 * The icon needs both the saleLogo switch and an address that isn't blank.
 */
export const SalesPart = factPart(
  'sale',
  ({ sales }) => countText(sales),
  (_, { saleLogo, saleLogoUrl }) => saleLogo && picture(saleLogoUrl, 12),
)

/**
 * A blank address makes picture return undefined, so the built-in icon steps in.
 */
export const DistancePart = factPart(
  'distance',
  ({ distance }) => distanceText(distance),
  (_, { distanceLogoUrl }) => picture(distanceLogoUrl, 11) ?? <Icon name="location" size={14} />,
)

export const ShopPart = factPart('shop', ({ shopName }) => shownText(shopName))

/**
 * The logo comes from the goods, and just its size from the settings.
 */
export const BrandPart = factPart(
  'brand',
  ({ brandName }) => shownText(brandName),
  ({ brandLogo }, { brandLogoSize }) => picture(brandLogo, toDoubleOr(brandLogoSize, 12)),
)

/**
 * Gives undefined for a blank address, which callers can replace by means of ??; false would not
 * be replaced.
 */
function picture(address: string | undefined, size: number) {
  return isNotBlank(address) ? (
    <IconFromConfig item={{ iconUrl: address }} width={size} height={size} />
  ) : undefined
}

/** Makes the view of one fact about goods, which is left out where the fact is unknown. */
function factPart(
  fact: Fact,
  textOf: (goods: CardGoods) => string,
  iconOf?: (goods: CardGoods, part: FactSettings) => ReactNode,
) {
  return function FactPart({ goods, part }: { goods: CardGoods; part: FactSettings }) {
    const text = textOf(goods)
    // A brand may stand by its logo alone. For the other facts an icon without words would say
    // nothing: an unknown distance must not leave a lone location icon.
    const icon = fact === 'brand' || text ? iconOf?.(goods, part) : undefined
    // The prefix doesn't count as content, so it never stands by itself.
    if (!text && !icon) return null
    return (
      <PartFrame style={part.style} align={part[`${fact}Align`] ?? part[`${fact}Position`]}>
        {icon && <span className="mr-1 shrink-0">{icon}</span>}
        <span
          className="truncate"
          style={{
            fontSize: toDoubleOr(part[`${fact}Size`], 12),
            color: darkModeTextColor(part[`${fact}Color`], 'var(--text)'),
            fontWeight: part[`${fact}Bold`] ? boldWeight : undefined,
          }}
        >
          {part[`${fact}Prefix`]}
          {text}
        </span>
      </PartFrame>
    )
  }
}
