/*
 * Draws one line of a ranking: place, picture, name and score. The caller works out the place and
 * the text of the score, and decides whether a trophy stands for the number.
 */
import type { RankedPromoter } from '#/services/team/promoters.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { PersonPicture } from '../PersonPicture.tsx'
import { medals } from './medals.ts'

interface RankedPromoterRowProps {
  /**
   * Counts from 1, so place 2 takes `medals[1]`. With a trophy it must lie between 1 and 3, as
   * there are three medal colours.
   */
  place: number
  /** In place of the number. */
  hasTrophy: boolean
  promoter: RankedPromoter
  value: string
}

export function RankedPromoterRow({ place, hasTrophy, promoter, value }: RankedPromoterRowProps) {
  return (
    <div className="flex h-14 items-center gap-3 border-line border-b">
      <span className="grid w-7.5 shrink-0 place-items-center">
        {hasTrophy ? (
          <span role="img" aria-label={`第${place}名`}>
            <Icon name="trophy" colour={medals[place - 1]} />
          </span>
        ) : (
          place
        )}
      </span>
      <PersonPicture address={promoter.avatar} size={36} />
      <span className="min-w-0 flex-1 truncate">{promoter.nickname || '-'}</span>
      <span className="shrink-0 font-medium text-main">{value}</span>
    </div>
  )
}
