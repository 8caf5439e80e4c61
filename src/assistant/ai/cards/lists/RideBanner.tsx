/*
 * Renders an offer as a picture to tap, which opens the activity with the offer's id. Without an
 * id the banner still shows, and the tap brings up a message instead.
 */
import { openActivityLink } from '#/actions/links/openActivityLink.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { showToast } from '#/ui/showToast.tsx'

const didiActivity = 14

interface RideBannerProps {
  activityId: string
  picture: string
}

/** An offer for rides. Its picture holds all the text. */
export function RideBanner({ activityId, picture }: RideBannerProps) {
  // The picture is all that the button holds, so without it there would be nothing to see.
  if (!picture) return null
  return (
    <button
      type="button"
      aria-label="打车活动"
      className="mt-2 block w-full active:opacity-80"
      onClick={() => openDidiActivityMiniProgram(activityId)}
    >
      <NetworkImageView address={picture} className="min-h-15 rounded-lg data-[state=failed]:h-30" />
    </button>
  )
}

async function openDidiActivityMiniProgram(activityId: string) {
  if (activityId) await openActivityLink(didiActivity, activityId)
  else showToast('活动信息缺失')
}
