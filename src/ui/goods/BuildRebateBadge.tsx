import { observer } from 'mobx-react-lite'
import type { Fen, Yuan } from '#/lib/money.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { RedPacketShowcase } from '../redPacket/RedPacketShowcase.tsx'
import { showRedPacketAfterOrderTip } from '../redPacket/showRedPacketAfterOrderTip.ts'
import { tapProps } from '../TapArea.tsx'
import { rebateText } from './goodsTexts.ts'

interface BuildRebateBadgeProps {
  /** Without one, and below 0, there is no badge. */
  rebate: Yuan | string | undefined
  /** What a red packet adds to it. */
  redPacketAmount?: Fen
  fontSize?: number
  /** For orders that a new user pays with gift money. */
  newcomerMode?: boolean
  /** Corners and room inside. */
  shape?: string
  /** A tap shows the rebate as a red packet. */
  tappable?: boolean
}

/** What the user gets back for goods. */
export const BuildRebateBadge = observer(function BuildRebateBadge(props: BuildRebateBadgeProps) {
  const {
    rebate,
    redPacketAmount = 0,
    fontSize = 11,
    newcomerMode = false,
    shape = 'rounded-[16px_4px] px-2 py-[3px]',
  } = props
  const { tappable = !appGlobals.basicMode } = props
  const amount = rebateText(rebate, redPacketAmount)
  if (!amount || !appGlobals.showsRebates) return null
  return (
    <span
      {...tapProps(tappable ? () => showRedPacketAfterOrderTip(amount) : null)}
      className={`shrink-0 whitespace-nowrap bg-main/12 text-[color-mix(in_srgb,var(--main)_65%,var(--text))] ${shape}`}
      style={{ fontSize }}
    >
      {newcomerMode ? '新人0元购解锁返1元' : `约返￥${amount}`}
      {redPacketAmount > 0 && (
        <span className="ml-1">
          <RedPacketShowcase rebate={rebateText(rebate)} amount={redPacketAmount} />
        </span>
      )}
    </span>
  )
})
