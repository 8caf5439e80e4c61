/*
 * Draws the first three goods of a ranking, or nothing if there is no ranking or its podium is
 * empty and not loading. While loading, cards are drawn even for places without an item.
 */
import { observer } from 'mobx-react-lite'
import { PodiumCard } from './PodiumCard.tsx'
import type { RankedGoods } from './RankedGoods.ts'
import type { RankingLook } from './RankingLook.ts'

interface RankingPodiumProps {
  ranking: RankedGoods | undefined
  look: RankingLook
}

/**
 * First place stands in the middle: the cards read `podium[1]`, `podium[0]` and `podium[2]`.
 */
const placesFromLeft = [2, 1, 3] as const

/** The best three side by side. Keeps their room while they load. */
export const RankingPodium = observer(function RankingPodium({ ranking, look }: RankingPodiumProps) {
  const isLoading = ranking?.others.status === 'loading'
  if (!ranking?.podium.length && !isLoading) return null
  return (
    <div className="flex items-end gap-2 px-3 pt-3 pb-3">
      {placesFromLeft.map((rank) => (
        <PodiumCard key={rank} rank={rank} item={ranking.podium[rank - 1]} look={look} />
      ))}
    </div>
  )
})
