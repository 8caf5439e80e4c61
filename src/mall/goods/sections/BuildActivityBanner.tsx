/*
 * Shows a wide button that names the running activity and opens the specification sheet for the
 * sale. The mode of the sale picks text and colours from a table.
 */
import { observer } from 'mobx-react-lite'
import type { ActivityMode } from '../sale/GoodsActivity.ts'
import type { GoodsSale } from '../sale/GoodsSale.ts'
import { openSpecSheet } from '../sheet/openSpecSheet.tsx'

/**
 * A mode without an entry here gets no banner, which is why the record is partial.
 */
const banners: Partial<Record<ActivityMode, { text: string; classes: string }>> = {
  seckill: { text: '秒杀活动进行中，快来抢购吧', classes: 'from-danger to-danger/70 text-page' },
  combination: { text: '拼团活动进行中，邀请好友一起团', classes: 'from-main to-main/70 text-on-main' },
}

/** At the end of the page, as long as the activity runs. */
export const BuildActivityBanner = observer(function BuildActivityBanner({ sale }: { sale: GoodsSale }) {
  // Stays undefined for a sale without a mode, so one check covers both cases.
  const banner = sale.mode && banners[sale.mode]
  if (!banner || sale.status !== 'open') return null
  return (
    <button
      type="button"
      className={`flex w-full items-center justify-between gap-2 bg-linear-to-r px-4 py-3 text-left text-[13px] active:brightness-90 ${banner.classes}`}
      onClick={() => openSpecSheet(sale)}
    >
      {banner.text}
      <span className="rounded-full bg-current/15 px-3 py-0.5 font-bold text-xs">GO</span>
    </button>
  )
})
