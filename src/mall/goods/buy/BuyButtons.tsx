import { observer } from 'mobx-react-lite'
import type { GoodsSale } from '../sale/GoodsSale.ts'
import { openSpecSheet } from '../sheet/openSpecSheet.tsx'
import { activityActionLabel } from './activityActionLabel.ts'
import { MallBuyButton } from './MallBuyButton.tsx'
import { UsualPriceButton } from './UsualPriceButton.tsx'

/** The ways to buy the goods; each leads to the choice of a specification. */
export const BuyButtons = observer(function BuyButtons({ sale }: { sale: GoodsSale }) {
  const { mode, isInStock, status } = sale
  const open = () => openSpecSheet(sale)
  if (!isInStock && status === 'soldOut') return <MallBuyButton label="已售罄" enabled={false} onTap={open} />
  if (!mode) {
    return (
      <>
        <MallBuyButton label="加入购物车" side="left" isSoft onTap={open} />
        <MallBuyButton label="立即购买" side="right" onTap={open} />
      </>
    )
  }
  const { marketPrice = 0 } = sale.goods.value ?? {}
  const hasUsualWay = mode !== 'combination' && isInStock && marketPrice > 0
  return (
    <>
      {hasUsualWay && <UsualPriceButton id={sale.spuId} price={marketPrice} />}
      <MallBuyButton
        label={activityActionLabel(sale)}
        enabled={status === 'open'}
        side={hasUsualWay ? 'right' : undefined}
        onTap={open}
      />
    </>
  )
})
