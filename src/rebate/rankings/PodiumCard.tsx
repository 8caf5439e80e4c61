/*
 * Draws one place of a ranking's podium. The rank picks size, colours and medal from places, while
 * the item supplies the price and, by way of the ranking's look, the picture and the line of text.
 * Without an item only the coloured block is drawn, in its final size, so the podium does not jump
 * when the goods arrive.
 */
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { ContainerTransformLink } from '#/ui/ContainerTransformLink.tsx'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { goodsDetailPageFor } from '#/ui/page/goodsDetailRoute.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { mixColours } from '#/ui/style/mixColours.ts'
import { type RankingLook, rankedPicture } from './RankingLook.ts'

interface PodiumCardProps {
  /**
   * Each of these has an entry in places, so the lookup needs no fallback. A further rank would
   * need one too.
   */
  rank: 1 | 2 | 3
  /** Missing while it loads. */
  item: RebateGoodsItem | undefined
  look: RankingLook
}

/** Gold, silver and bronze. */
const places = {
  1: {
    card: 'h-[176px] flex-5',
    background: `linear-gradient(${mixColours('#ffb020', 36, 'var(--surface)')}, var(--surface))`,
    medal: 'size-7 bg-linear-to-br from-[#ffd700] to-[#ffa000] shadow-[0_0_8px_rgb(255_215_0/40%)]',
    picture: 80,
    price: 18,
  },
  2: {
    card: 'h-[148px] flex-4',
    background: `linear-gradient(${mixColours('#90a4ae', 28, 'var(--surface)')}, var(--surface))`,
    medal: 'size-6 bg-linear-to-br from-[#b0bec5] to-[#78909c]',
    picture: 64,
    price: 15,
  },
  3: {
    card: 'h-[148px] flex-4',
    background: `linear-gradient(${mixColours('#cd7f32', 30, 'var(--surface)')}, var(--surface))`,
    medal: 'size-6 bg-linear-to-br from-[#cd7f32] to-[#a0522d]',
    picture: 64,
    price: 15,
  },
}

export function PodiumCard({ rank, item, look }: PodiumCardProps) {
  // In a shared flex row the widths are as 5 to 4 to 4: of 260 pixels without gaps, the winner
  // gets 100 and the others 80 each. It is also 28 pixels taller.
  const { card, background, medal, picture, price } = places[rank]
  // The medal reaches 8 pixels above the card, so a container that clips would cut it off. min-w-0
  // lets the card stay narrow when its line of text is long, which is then truncated.
  return (
    <div className={`relative min-w-0 rounded-2xl ${card}`} style={{ background }}>
      {item && (
        <ContainerTransformLink
          to={() => goodsDetailPageFor(0, item)}
          className="flex h-full flex-col items-center justify-end px-2 pb-3"
        >
          <span
            className={`absolute -top-2 grid place-items-center rounded-full font-bold text-white ${medal}`}
          >
            {rank}
          </span>
          <NetworkImageView
            address={rankedPicture(item, look)}
            width={picture}
            height={picture}
            className="rounded-xl"
          />
          <BuildPriceText
            price={item.endPrice}
            currencySign="¥"
            signSize={price}
            priceSize={price}
            short
            className="mt-2"
          />
          <p className="mt-0.5 w-full truncate text-center text-muted text-xs">{look.podiumLineOf(item)}</p>
        </ContainerTransformLink>
      )}
    </div>
  )
}
