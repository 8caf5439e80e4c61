/*
 * Shows buyers in turn, each as a masked nickname with the same deed. `useTicker` supplies a
 * growing step, from which `Ticker` picks the line to show.
 */
import { maskNickname } from '#/lib/masks.ts'
import type { Buyer } from '#/services/platforms/BuyersApi.ts'
import { NetworkImageView } from '../picture/NetworkImageView.tsx'
import { Ticker } from './Ticker.tsx'
import { useTicker } from './useTicker.ts'

interface BuyersTickerProps {
  buyers: Buyer[]
  /** What all of them have done. */
  deed: string
}

/** Names one buyer after the other. */
export function BuyersTicker({ buyers, deed }: BuyersTickerProps) {
  // The step never wraps by itself; `Ticker` takes the remainder, so with three buyers step 4
  // shows the second. With one or none it doesn't advance.
  const step = useTicker(buyers.length)
  return (
    <Ticker
      step={step}
      lines={buyers.map((buyer, index) => <BuyerLine key={index} buyer={buyer} deed={deed} />)}
    />
  )
}

function BuyerLine({ buyer, deed }: { buyer: Buyer; deed: string }) {
  return (
    <p className="flex h-full items-center gap-2 pr-3 pl-1 text-xs">
      <NetworkImageView address={buyer.taobao_user_head} width={24} height={24} className="rounded-full" />
      <span className="truncate">
        {maskNickname(buyer.taobao_user_nick)} {deed}
      </span>
    </p>
  )
}
