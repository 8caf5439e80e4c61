/*
 * Shows the name and introduction of the goods and, above them, the price, the market price and
 * the sales figure. That price line is left out when the sale has a best promotion, whose own
 * block shows a price already.
 */
import { observer } from 'mobx-react-lite'
import { yuanText } from '#/lib/money.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import type { GoodsSale } from '../sale/GoodsSale.ts'
import { mallSalesText } from '../sale/offerTexts.ts'
import { SectionCard } from './SectionCard.tsx'

/** What the goods are; their price stands here unless a promotion shows its own. */
export const BuildTitleBlock = observer(function BuildTitleBlock({ sale }: { sale: GoodsSale }) {
  const goods = sale.goods.value
  if (!goods) return null
  const { shown } = sale.choice
  // Before an offer is shown the prices of the goods stand in, so the comparison with the market
  // price has numbers either way.
  const { price, marketPrice } = shown ?? goods
  // A coin marks prices that include points. Outside an activity the way of telling sales is
  // undefined, which gives the plain 已售 text.
  return (
    <SectionCard>
      {!sale.bestPromotion && (
        <div className="mb-3 flex flex-wrap items-baseline gap-x-1.5">
          <strong className="text-2xl text-danger leading-7 wrap-anywhere">
            {shown?.points !== undefined && (
              <Icon name="coin" size={22} colour="#ffb300" className="mr-1 inline align-[-0.15em]" />
            )}
            {sale.currentPriceText}
          </strong>
          {price < marketPrice && <s className="text-[13px] text-muted">{yuanText(marketPrice)}</s>}
          <span className="ml-auto text-[13px] text-muted">
            {mallSalesText(goods.salesCount, sale.activity.value?.salesShowType)}
          </span>
        </div>
      )}
      <h1 className="line-clamp-2 font-semibold text-base wrap-anywhere">{goods.name}</h1>
      {goods.introduction && <p className="mt-1 truncate text-[13px] text-muted">{goods.introduction}</p>}
    </SectionCard>
  )
})
