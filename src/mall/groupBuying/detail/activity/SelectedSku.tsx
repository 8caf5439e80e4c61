/*
 * Shows the chosen specification as one wide button with picture, price, text and stock. It reads
 * the same choice that the sheet changes, so it follows a new selection. A tap goes through
 * openOwnGroup, which drops a group picked for joining and sets the count back to 1.
 */
import { observer } from 'mobx-react-lite'
import { yuanText } from '#/lib/money.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import type { GoodsSale } from '../../../goods/sale/GoodsSale.ts'
import { SectionCard } from '../../../goods/sections/SectionCard.tsx'
import { openOwnGroup } from './openOwnGroup.ts'

/** The specification that is chosen; a tap leads to the others. */
export const SelectedSku = observer(function SelectedSku({ sale }: { sale: GoodsSale }) {
  // Without a shown offer, picture and price come from the goods, and the price is 0 before those
  // have loaded. The stock then reads 0.
  const { shown, text } = sale.choice
  const goods = sale.goods.value
  return (
    <SectionCard className="p-0">
      <button
        type="button"
        className="flex w-full items-center gap-3 p-3 text-left active:opacity-60"
        onClick={() => openOwnGroup(sale)}
      >
        <NetworkImageView
          address={shown?.sku.picUrl || goods?.picUrl}
          width={60}
          height={60}
          className="shrink-0 rounded-lg"
        />
        <span className="min-w-0 flex-1">
          <strong className="block font-semibold text-lg text-main">
            {yuanText(shown?.price ?? goods?.price ?? 0)}
          </strong>
          <span className="block text-muted text-xs wrap-anywhere">
            {text} 库存：{shown?.stock ?? 0}
          </span>
        </span>
        <Icon name="chevronRight" size={18} className="shrink-0 text-muted" />
      </button>
    </SectionCard>
  )
})
