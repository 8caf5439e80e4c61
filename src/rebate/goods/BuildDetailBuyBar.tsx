/*
 * Draws the bar with which goods are collected, shared and bought, and a hint row above it. It
 * keeps no state of its own: it reads the page state as an observer, so it changes when the
 * detail, the collected mark or the rebate setting does, and taps go back to that state and its
 * actions.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { PriceAlertChip } from '#/rebate/prices/alerts/PriceAlertChip.tsx'
import { appGlobals } from '#/store/appGlobals.ts'
import { Button } from '#/ui/form/Button.tsx'
import { BuyBar, BuyBarAction } from '#/ui/goods/BuyBar.tsx'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import type { DetailPageState } from './DetailPageState.ts'

/** The buttons to collect, share and buy the goods, in a bar below their page. */
export const BuildDetailBuyBar = observer(function BuildDetailBuyBar({ state }: { state: DetailPageState }) {
  const { goods, pricedGoods, actions } = state
  // The value is not there until it has loaded, and the heart stays empty meanwhile.
  const isCollected = state.collected.value === true
  // The state removes feePlatform from goods that can't be bought here, so they end up with 0: no
  // bubble, and a buy button without an amount. With a fee of 3 and rebates shown, both name 3.
  const { feePlatform: fee = 0 } = goods
  const hasFee = fee > 0 && appGlobals.showsRebates
  return (
    <BuyBar
      hint={
        <div className="mb-1 flex items-center gap-2 px-1 empty:hidden">
          {hasFee && (
            <TipBubble className="after:left-20">
              <AssetPicture name="assets/svg/share-coin.svg" width={16} />
              <span className="truncate">分享给好友购买赚{fee}元</span>
            </TipBubble>
          )}
          {pricedGoods && <PriceAlertChip goods={pricedGoods} className="ml-auto" />}
        </div>
      }
    >
      <BuyBarAction
        icon={isCollected ? 'heartFilled' : 'heart'}
        label="收藏"
        isOn={isCollected}
        onTap={() => state.toggleCollected()}
      />
      <BuyBarAction icon="share" label="分享" onTap={() => actions.share()} />
      <Button
        className="ml-1 h-11 min-w-0 flex-1 truncate px-4 font-semibold text-base"
        onClick={() => actions.buy()}
      >
        {hasFee ? `购买返￥${fee}` : '直达链接'}
      </Button>
    </BuyBar>
  )
})

/** A speech bubble whose point leads down to what it speaks of. */
function TipBubble({ className = '', children }: { className?: string; children: ReactNode }) {
  // The point is the after element: a box below the bubble, clipped to a triangle, in the
  // inherited background. Its place from the left comes from the caller's className.
  return (
    <div
      className={`relative flex h-6 min-w-0 items-center gap-1 rounded-lg bg-main/10 px-2 text-xs after:absolute after:top-full after:h-1.5 after:w-3 after:bg-inherit after:[clip-path:polygon(0_0,100%_0,50%_100%)] ${className}`}
    >
      {children}
    </div>
  )
}
