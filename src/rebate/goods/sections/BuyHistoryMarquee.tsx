/*
 * Loads the recent buyers into a value kept with the page and shows them as lines of a ticker laid
 * over its surroundings. The value is observed, so the strip appears by itself once buyers arrive.
 */
import { observer } from 'mobx-react-lite'
import { usePageState } from '#/navigator/usePageState.ts'
import { maskNickname } from '#/net/format.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { type Buyer, buyersApi } from '#/services/platforms/BuyersApi.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { Ticker } from '#/ui/ticker/Ticker.tsx'
import { useTicker } from '#/ui/ticker/useTicker.ts'

/** Who has bought lately, one after the other; nothing while that is not known. */
export const BuyHistoryMarquee = observer(function BuyHistoryMarquee() {
  const { value: buyers = [] } = usePageState(() => new LoadedValue(buyersApi.fetchRecentBuyers))
  // Stays above the early return, since hooks must run in the same order on each render; until
  // buyers are loaded it counts 0 lines.
  const step = useTicker(buyers.length)
  if (buyers.length === 0) return null
  // Taps pass through the strip to what lies beneath it.
  return (
    <div className="pointer-events-none absolute right-4 bottom-14 left-4 min-[360px]:right-18 z-10 h-8 overflow-hidden rounded-full bg-surface/85">
      <Ticker step={step} lines={buyers.map((buyer, index) => <BuyerLine key={index} {...buyer} />)} />
    </div>
  )
})

/**
 * The nickname goes through `maskNickname` before it is shown.
 */
function BuyerLine({ taobao_user_head, taobao_user_nick }: Buyer) {
  return (
    <p className="flex h-full items-center gap-2 pr-3 pl-1 text-xs">
      <NetworkImageView address={taobao_user_head} width={24} height={24} className="rounded-full" />
      <span className="truncate">{maskNickname(taobao_user_nick)} 刚领券购买了这个商品~</span>
    </p>
  )
}
