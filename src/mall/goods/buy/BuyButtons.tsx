/*
 * Chooses the buttons from the sale's mode, stock and status. Without an activity there are two,
 * for cart and purchase; in an activity there is one, joined by a way to the usual price where
 * that can be had.
 */
import { observer } from 'mobx-react-lite'
import { Button } from '#/ui/form/Button.tsx'
import type { GoodsSale } from '../sale/GoodsSale.ts'
import { openSpecSheet } from '../sheet/openSpecSheet.tsx'
import { activityActionLabel } from './activityActionLabel.ts'
import { UsualPriceButton } from './UsualPriceButton.tsx'

/** The ways to buy the goods; each leads to the choice of a specification. */
export const BuyButtons = observer(function BuyButtons({ sale }: { sale: GoodsSale }) {
  const { mode, isInStock, status } = sale
  const open = () => openSpecSheet(sale)
  // Both tests matter: goods without stock of their own may still have offers in the activity, and
  // an activity that is over keeps its own label.
  if (!isInStock && status === 'soldOut')
    return (
      <Button size="bar" disabled onClick={open}>
        已售罄
      </Button>
    )
  if (!mode) {
    return (
      <>
        <Button size="bar" className="rounded-r-none" look="soft" onClick={open}>
          加入购物车
        </Button>
        <Button size="bar" className="rounded-l-none" onClick={open}>
          立即购买
        </Button>
      </>
    )
  }
  const { marketPrice = 0 } = sale.goods.value ?? {}
  // This looks at the goods' own stock, so the usual way remains after the activity has ended or
  // sold out.
  const hasUsualWay = mode !== 'combination' && isInStock && marketPrice > 0
  return (
    <>
      {hasUsualWay && <UsualPriceButton id={sale.spuId} price={marketPrice} />}
      <Button
        size="bar"
        disabled={status !== 'open'}
        className={hasUsualWay ? 'rounded-l-none' : ''}
        onClick={open}
      >
        {activityActionLabel(sale)}
      </Button>
    </>
  )
})
