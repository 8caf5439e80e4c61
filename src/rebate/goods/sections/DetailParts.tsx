/*
 * Puts together the part of the goods page below the price: coupon and facts, price trend,
 * discount text and shop. Everything is read from the one page state, and taps go back to its
 * `actions`. What differs between platforms comes from two tables looked up by platform, apart
 * from two extras for Taobao.
 */
import { observer } from 'mobx-react-lite'
import { lateView } from '#/ui/lateView.tsx'
import type { DetailPageState } from '../DetailPageState.ts'
import { detailPlatforms } from '../detailPlatforms.ts'
import { BuildDetailCouponCard } from './BuildDetailCouponCard.tsx'
import { BuildDetailInfoRows } from './BuildDetailInfoRows.tsx'
import { BuildDetailShopBlock } from './BuildDetailShopBlock.tsx'
import { detailShops } from './detailShops.ts'

/** Loaded late, since its chart needs code that nothing else here does. */
const PriceTrendCard = lateView(
  async () => (await import('#/rebate/prices/trend/PriceTrendCard.tsx')).PriceTrendCard,
)

/** The parts of the page that need the loaded detail. */
export const DetailParts = observer(function DetailParts({ state }: { state: DetailPageState }) {
  // Read inside the observer, so that a change of these fields draws the parts again.
  const { goods, platform, pricedGoods, actions } = state
  // Not every platform has to have a selling point; without this function the row is left out.
  const { sellingPointOf } = detailPlatforms[platform]
  const isTaobao = platform === 'tb'
  // The shop block gives nothing when neither name nor logo is known. Its frame must then have no
  // other child, since `empty:hidden` is what takes the padded box away.
  return (
    <div className="space-y-2">
      <div className="space-y-4 bg-surface px-4 pb-4">
        <BuildDetailCouponCard goods={goods} onTap={() => actions.buy()} />
        <BuildDetailInfoRows goods={goods} sellingPoint={sellingPointOf?.(goods)} />
      </div>
      {pricedGoods && <PriceTrendCard {...pricedGoods} />}
      {isTaobao && goods.desc && (
        <div className="bg-surface p-4">
          <h2 className="mb-1.5 font-semibold text-main">真折扣</h2>
          <p className="wrap-anywhere">{goods.desc}</p>
        </div>
      )}
      <div className="bg-surface p-4 empty:hidden">
        <BuildDetailShopBlock shop={detailShops[platform]} goods={goods}>
          {isTaobao && goods.sellerId && (
            <button
              type="button"
              className="finger-sized shrink-0 text-main text-xs active:opacity-60"
              onClick={() => actions.openShop()}
            >
              全部店铺优惠&gt;
            </button>
          )}
        </BuildDetailShopBlock>
      </div>
    </div>
  )
})
