/*
 * Draws the leading promoters side by side, with pictures, medals and scores. The caller cuts the
 * list to the right length and says through `scoreOf` what a score looks like.
 */
import type { RankedPromoter } from '#/services/team/promoters.ts'
import { PersonPicture } from '../PersonPicture.tsx'
import { medals } from './medals.ts'

/**
 * Must be sorted, best first, since the position alone decides place, size and medal.
 */
interface PromoterPodiumProps {
  /** The first three. */
  promoters: RankedPromoter[]
  scoreOf: (promoter: RankedPromoter) => string
}

export function PromoterPodium({ promoters, scoreOf }: PromoterPodiumProps) {
  // The list keeps the order 1, 2, 3 in the document, which is what a screen reader follows. Only
  // the second is moved forward, so the eye sees 2, 1, 3. The first also has the larger picture,
  // 60 against 48.
  return (
    <ol className="flex items-end justify-center gap-3">
      {promoters.map((promoter, index) => (
        <li
          key={index}
          // The first stands in the middle.
          className={`flex w-20 flex-col items-center text-center ${index === 1 ? '-order-1' : ''}`}
        >
          <span className="rounded-full bg-on-main/30 p-1">
            <span className="block rounded-full bg-page text-text">
              <PersonPicture address={promoter.avatar} size={index === 0 ? 60 : 48} />
            </span>
          </span>
          <span
            className="relative -mt-3 grid size-5 place-items-center rounded-full font-bold text-[#222] text-[11px]"
            style={{ background: medals[index] }}
          >
            {index + 1}
          </span>
          <span className="mt-1 w-full truncate text-xs">{promoter.nickname || '-'}</span>
          <span className="text-[11px]">{scoreOf(promoter)}</span>
        </li>
      ))}
    </ol>
  )
}
