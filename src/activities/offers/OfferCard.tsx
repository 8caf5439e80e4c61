/*
 * Draws one offer as a card with a button to share it and one to claim it. The card holds no state
 * and leaves both actions to its parent, which knows the offer's `id`.
 */
import { ActivityPicture } from '../ActivityPicture.tsx'

export interface OutsideOffer {
  id: string
  title: string
  /**
   * When this is "", the card shows the title as a heading in its place.
   */
  picture: string
}

interface OfferCardProps extends OutsideOffer {
  claimLabel: string
  onClaim: () => void
  onShare: () => void
}

/**
 * Border and background are mixed from the current text colour, so the one class `text-success` or
 * `text-main` tints the whole button.
 */
const button =
  'h-10 min-w-0 flex-1 rounded-[20px] border border-current/30 bg-current/8 font-semibold text-sm active:opacity-60'

export function OfferCard({ title, picture, claimLabel, onClaim, onShare }: OfferCardProps) {
  return (
    <article
      aria-label={title}
      className="overflow-hidden rounded-xl bg-surface shadow-[0_2px_8px_rgb(0_0_0/5%)]"
    >
      {picture ? (
        <ActivityPicture address={picture} name={title} />
      ) : (
        <h2 className="truncate px-3 pt-3 font-medium text-base">{title}</h2>
      )}
      <div className="flex gap-3 p-3">
        <button type="button" className={`${button} text-success`} onClick={onShare}>
          分享好友
        </button>
        <button type="button" className={`${button} text-main`} onClick={onClaim}>
          {claimLabel}
        </button>
      </div>
    </article>
  )
}
