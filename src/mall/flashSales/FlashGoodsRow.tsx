/*
 * Draws one article of a flash sale as a row that is a button as a whole. The phase of the slot
 * decides the label, its colours and whether the row can be pressed; a press opens the goods
 * together with their activity. Prices, stock and the sold share come from `goods`.
 */
import { yuanText } from '#/lib/money.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { RowCard } from '#/rebate/cards/parts/RowCard.tsx'
import type { SeckillGoods } from '#/services/mall/promotionGoods.ts'
import { PercentBar } from '#/ui/PercentBar.tsx'
import type { SlotPhase } from './slotTimes.ts'
import { soldPercentOf, soldText } from './soldPercent.ts'

interface FlashGoodsRowProps {
  goods: SeckillGoods
  /** The status of the slot in which the goods are sold. They can be opened only while it runs. */
  phase: SlotPhase
}

/**
 * Has an entry for each `SlotPhase`; a new phase needs one here too, as the row takes its label
 * and look straight from it.
 */
const actions = {
  toCome: { label: '未开始', look: 'bg-fill text-muted' },
  running: { label: '马上抢', look: 'bg-main font-bold text-on-main' },
  over: { label: '已结束', look: 'bg-fill text-faint' },
}

export function FlashGoodsRow({ goods, phase }: FlashGoodsRowProps) {
  // `id` is the activity and `spuId` the goods, while the detail route calls the goods `id`. The
  // renaming here lets both be passed on under the route's names; mixing them up would open other
  // goods.
  const { id: activityId, spuId: id, name, picUrl, seckillPrice, originPrice, stock, unitName } = goods
  const { label, look } = actions[phase]
  // Only spans and the like go inside, since HTML allows no block elements in a button. The bar
  // gets the exact share and the text the floored one: 3 left of 8 fill 62.5% and read 62%.
  return (
    <button
      type="button"
      disabled={phase !== 'running'}
      className="mb-2.5 block w-full overflow-clip rounded-lg enabled:active:brightness-97"
      onClick={() =>
        pushNamedRoute('/mallGoodsDetailPage', { id, activityId, type: 'seckill', name, picUrl })
      }
    >
      <RowCard picture={picUrl} pictureSize={100} className="gap-2.5 p-2.5">
        <span className="line-clamp-2 wrap-anywhere">{name}</span>
        <span className="mt-1 text-muted text-xs">{`限量${stock}${unitName}`}</span>
        <span className="mt-auto flex flex-wrap items-baseline gap-x-1 pt-1">
          <strong className="text-lg text-main leading-tight">{yuanText(seckillPrice)}</strong>
          {originPrice > 0 && <s className="text-muted text-xs">{yuanText(originPrice)}</s>}
        </span>
        <span className="mt-1 flex items-center gap-2">
          <PercentBar percent={soldPercentOf(goods)} className="h-1.5 min-w-0 flex-1 text-main" />
          <span className="shrink-0 text-[11px] text-muted">{soldText(goods)}</span>
          <span className={`shrink-0 rounded-full px-3 py-1.5 text-xs ${look}`}>{label}</span>
        </span>
      </RowCard>
    </button>
  )
}
