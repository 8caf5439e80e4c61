/*
 * Offers two ways to buy at the bottom of the activity page. The first takes the market price and
 * isn't affected by a sold-out activity; the second starts a new group through the specification
 * sheet.
 */
import { observer } from 'mobx-react-lite'
import { Button } from '#/ui/form/Button.tsx'
import { BuyBar } from '#/ui/goods/BuyBar.tsx'
import { UsualPriceButton } from '../../../goods/buy/UsualPriceButton.tsx'
import type { GoodsSale } from '../../../goods/sale/GoodsSale.ts'
import { openOwnGroup } from './openOwnGroup.ts'

/** The goods alone at their usual price, or with a new group. */
export const GroupBuyBar = observer(function GroupBuyBar({ sale }: { sale: GoodsSale }) {
  // Either sign is enough: the status of the activity or the stock of the sale.
  const isSoldOut = sale.status === 'soldOut' || !sale.isInStock
  return (
    <BuyBar>
      <div className="flex flex-1 px-2">
        <UsualPriceButton id={sale.spuId} price={sale.goods.value?.marketPrice ?? 0} />
        <Button size="bar" disabled={isSoldOut} className="rounded-l-none" onClick={() => openOwnGroup(sale)}>
          {isSoldOut ? '已售罄' : '立即开团'}
        </Button>
      </div>
    </BuyBar>
  )
})
