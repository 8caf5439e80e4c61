/*
 * Draws a row of goods with a picture of 114 pixels, shop, price and a 立即抢 ticket. The frame
 * around it handles the tap: it is given the item and, where there is an id, an action that passes
 * the login gate and then asks to open the Taobao app.
 */
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { confirmOpenTaobaoApp } from '#/actions/platforms/confirmOpenTaobaoApp.tsx'
import { BuyTicket } from '#/rebate/cards/parts/BuyTicket.tsx'
import { RowCard } from '#/rebate/cards/parts/RowCard.tsx'
import { ShopPill } from '#/rebate/cards/parts/ShopPill.tsx'
import { GoodsFrame } from '#/rebate/lists/GoodsFrame.tsx'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildTitleText } from '#/ui/goods/BuildTitleText.tsx'
import { goodsDisplayTitle } from '#/ui/goods/goodsTexts.ts'

/** A small pack, which opens in the Taobao app at once. Without an id it opens as other goods do. */
export function MiniGoodsRow({ item }: { item: RebateGoodsItem }) {
  const { goodsId } = item
  // The opening is a callback of the login gate, so it is the gate that decides whether it runs.
  // The id goes on as text.
  const open = () => ensureLoggedIn(() => confirmOpenTaobaoApp(String(goodsId)))
  // The handler is given just for a usable id; otherwise String would turn a missing one into the
  // word "undefined".
  return (
    <GoodsFrame item={item} radii={15} onTap={goodsId ? open : undefined}>
      <RowCard picture={item.img} pictureSize={114} pictureClass="rounded-lg" className="gap-2 p-2">
        <BuildTitleText text={goodsDisplayTitle(item)} />
        <ShopPill name={item.shopName} />
        <div className="mt-auto flex items-end gap-2">
          <BuildPriceText price={item.endPrice} listPrice={item.startPrice} className="flex-1" />
          <BuyTicket text="立即抢" className="w-[70px]" />
        </div>
      </RowCard>
    </GoodsFrame>
  )
}
