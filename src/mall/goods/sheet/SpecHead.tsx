/*
 * Heads the specification sheet with picture, name, price and stock. It reads the goods and the
 * offer that the choice shows at the moment, and as an observer it follows each tap on a value.
 * Without an offer it falls back to the goods themselves.
 */
import { observer } from 'mobx-react-lite'
import { yuanText } from '#/lib/money.ts'
import { CloseButton } from '#/ui/dialogs/CloseButton.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import type { GoodsSale } from '../sale/GoodsSale.ts'
import { offerPriceText } from '../sale/offerTexts.ts'

/**
 * A type that is not listed, or is missing and so counts as 0, gets the general word 促销.
 */
const promotionNames: Record<number, string> = { 4: '限时优惠', 6: '会员价' }

/** What is chosen so far, and what it costs. */
export const SpecHead = observer(function SpecHead({ sale }: { sale: GoodsSale }) {
  const goods = sale.goods.value
  if (!goods) return null
  // May be undefined. Then picture and price come from the goods, the stock reads 0 and no
  // promotion shows. An offer whose picture address is empty borrows the picture of the goods too.
  const offer = sale.choice.shown
  return (
    <div className="flex gap-3 border-line border-b px-4 pt-4 pb-3">
      <NetworkImageView
        address={offer?.sku.picUrl || goods.picUrl}
        width={80}
        height={80}
        className="shrink-0 rounded-lg"
      />
      <div className="min-w-0 flex-1 space-y-1">
        <h2 className="line-clamp-2 text-[13px] wrap-anywhere">{goods.name}</h2>
        <p className="flex flex-wrap items-center gap-x-1.5">
          <strong className="font-semibold text-main text-xl leading-7">
            {offerPriceText(offer ?? goods)}
          </strong>
          {offer?.usualPrice !== undefined && (
            <>
              <span className="rounded-sm bg-main/10 px-1.5 font-medium text-[10px] text-main leading-4">
                {promotionNames[offer.promotionType ?? 0] ?? '促销'}
              </span>
              <s className="text-muted text-xs">{yuanText(offer.usualPrice)}</s>
            </>
          )}
        </p>
        <p className="text-[13px] text-muted">库存：{offer?.stock ?? 0}</p>
      </div>
      <CloseButton className="-mt-1 -mr-1.5" />
    </div>
  )
})
