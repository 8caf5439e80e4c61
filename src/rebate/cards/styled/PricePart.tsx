/*
 * Draws the end price and, where listPriceText gives one, the price before the coupon behind it.
 * The helpers decide the words; the server's settings decide prefixes, sizes, colours and weight,
 * each with a default. Without an end price nothing is drawn, not even the frame.
 */
import type { ComponentStyle } from '#/store/template.ts'
import { listPriceText, shortPriceText } from '#/ui/goods/goodsTexts.ts'
import { darkModeTextColor } from '#/ui/style/colours.ts'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
import { boldWeight } from '#/ui/style/textStyles.ts'
import type { CardGoods } from './CardGoods.ts'
import { PartFrame } from './PartFrame.tsx'

interface PriceSettings {
  style?: ComponentStyle
  /**
   * Wins over pricePosition, which is read where this is missing.
   */
  priceAlign?: string
  pricePosition?: string
  /**
   * Bold is the default: the weight is dropped where this is exactly false.
   */
  priceBold?: boolean
  priceEndPrefix?: string
  priceEndPrefixSize?: number
  priceEndPrefixColor?: string
  priceEndSize?: number
  priceEndColor?: string
  /** Of the price before the coupon. */
  pricePrefix?: string
  priceSize?: number
  priceColor?: string
  /** Strikes it through. */
  priceDelete?: boolean
}

export function PricePart({ goods, part }: { goods: CardGoods; part: PriceSettings }) {
  // Sets the font size and also the height of the line at 1.4 times the size: the default of 18
  // gives 25.2 pixels. It must be a number before that product is taken.
  const priceEndSize = toDoubleOr(part.priceEndSize, 18)
  // Also the fallback for the prefix, which thus follows the price unless it has a colour of its
  // own.
  const colour = darkModeTextColor(part.priceEndColor, 'var(--main)')
  const price = shortPriceText(goods.endPrice)
  // Needs both prices, since a list price equal to the end price is not worth a second figure:
  // 19.90 beside 19.9 gives '', while 29.90 gives 29.9.
  const listPrice = listPriceText(goods.endPrice, goods.startPrice)
  if (!price) return null
  return (
    <PartFrame style={part.style} align={part.priceAlign ?? part.pricePosition}>
      {/* A list price that does not fit goes to the next line, out of sight. */}
      <p
        className="flex flex-wrap items-baseline overflow-clip whitespace-pre leading-[1.4]"
        style={{ height: priceEndSize * 1.4 }}
      >
        <span style={{ color: colour, fontWeight: part.priceBold === false ? undefined : boldWeight }}>
          <span
            style={{
              color: darkModeTextColor(part.priceEndPrefixColor, colour),
              fontSize: toDoubleOr(part.priceEndPrefixSize, 12),
            }}
          >
            {part.priceEndPrefix ?? '￥'}
          </span>
          <span style={{ fontSize: priceEndSize }}>{`${price} `}</span>
        </span>
        {listPrice && (
          <span
            className={part.priceDelete === false ? '' : 'line-through'}
            style={{
              fontSize: toDoubleOr(part.priceSize, 14),
              color: darkModeTextColor(part.priceColor, 'var(--text)'),
            }}
          >
            {part.pricePrefix ?? '¥'}
            {listPrice}
          </span>
        )}
      </p>
    </PartFrame>
  )
}
