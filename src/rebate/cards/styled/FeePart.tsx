/*
 * Draws the rebate on a composed card, or nothing where it comes to zero or the app doesn't show
 * rebates. The observer wrapper draws the part again when observable state that it read changes. A
 * tap hands the tip the same text that the card shows.
 */
import { observer } from 'mobx-react-lite'
import { appGlobals } from '#/store/appGlobals.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { rebateText } from '#/ui/goods/goodsTexts.ts'
import { showRedPacketAfterOrderTip } from '#/ui/redPacket/showRedPacketAfterOrderTip.ts'
import { darkModeTextColor, fade } from '#/ui/style/colours.ts'
import type { CardGoods } from './CardGoods.ts'
import { PartFrame } from './PartFrame.tsx'

interface FeeSettings {
  style?: ComponentStyle
  /**
   * Wins over feePosition, which is read where this is missing.
   */
  feeAlign?: string
  feePosition?: string
  feePrefix?: string
  feePrefixColor?: string
}

/**
 * Serves the light and the dark theme alike. It is spread after the server's style, so it replaces
 * both backgrounds given there.
 */
const background = fade('var(--main)', 0.12)

/** What the user gets back. */
export const FeePart = observer(function FeePart(props: { goods: CardGoods; part: FeeSettings }) {
  const { feeAlign, feePosition, feePrefix, feePrefixColor, style } = props.part
  const fee = rebateText(props.goods.feePlatform)
  // Number('') is 0, so an empty text is left out just as "0.00" is. A rebate of 2.5 reads 2.50
  // and stays.
  if (Number(fee) === 0 || !appGlobals.showsRebates) return null
  return (
    <PartFrame
      style={{ ...style, bgColorTheme: background, darkBgColorTheme: background }}
      align={feeAlign ?? feePosition}
      onTap={() => showRedPacketAfterOrderTip(fee)}
    >
      <span className="truncate text-main text-xs">
        <span className="text-[11px]" style={{ color: darkModeTextColor(feePrefixColor, 'var(--main)') }}>
          {feePrefix}
        </span>
        {fee}
      </span>
    </PartFrame>
  )
})
