/*
 * Draws the coloured card with the group price, the time left, the price for buying alone and the
 * name. The sale supplies the goods, and the state works out the price from the offers of the
 * activity.
 */
import { observer } from 'mobx-react-lite'
import { yuanText } from '#/lib/money.ts'
import { ActivityTimeLeft } from '../../../goods/sections/ActivityTimeLeft.tsx'
import { SectionCard } from '../../../goods/sections/SectionCard.tsx'
import type { GroupActivityState } from './GroupActivityState.ts'

/** What the goods are, and what they cost a group and how long. */
export const GroupPrice = observer(function GroupPrice({ state }: { state: GroupActivityState }) {
  // The lowest price above 0: offers at 0, 1900 and 2500 give 1900. Without such an offer it is
  // the price of the goods.
  const { sale, lowestPrice } = state
  const goods = sale.goods.value
  if (!goods) return null
  // A market price of 0 hides the line for buying alone.
  const { name, introduction, marketPrice } = goods
  return (
    <SectionCard className="space-y-2 bg-linear-to-r from-main to-main/70 p-4 text-on-main">
      <div className="flex flex-wrap items-center gap-x-2">
        <strong className="text-[28px] leading-8">{yuanText(lowestPrice)}</strong>
        <span className="mr-auto rounded-sm bg-on-main/20 px-2 font-medium text-[11px] leading-5">
          拼团价
        </span>
        <ActivityTimeLeft sale={sale} />
      </div>
      {marketPrice > 0 && <s className="block text-xs opacity-80">单买价：{yuanText(marketPrice)}</s>}
      <h1 className="line-clamp-2 font-semibold text-base wrap-anywhere">{name}</h1>
      {introduction && <p className="truncate text-[13px] opacity-80">{introduction}</p>}
    </SectionCard>
  )
})
