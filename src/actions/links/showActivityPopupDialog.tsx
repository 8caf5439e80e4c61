import { pushView } from '#/navigator/stack.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { absoluteImageUrl } from '#/net/absoluteImageUrl.ts'
import type { ActivityPopup } from '#/services/ContentService.ts'
import { RoundButton } from '#/ui/icons/RoundButton.tsx'
import { markDailyPopupShown } from './dailyPopup.ts'
import { openDiyLinkWithLogin } from './openDiyLink.ts'

/** Shows the picture of an activity over the page, until the user closes or follows it. */
export async function showActivityPopupDialog(popup: ActivityPopup) {
  await pushView(<ActivityPopupDialog popup={popup} />, { seeThrough: true }).closed
  await markDailyPopupShown(popup)
}

/** The kind of link that a popup opens, by its type. There is no kind 66: such a popup leads nowhere. */
const linkTypeOfPopup: Record<number, number> = { 0: 2, 1: 11, 2: 66, 3: 15 }

function ActivityPopupDialog({ popup }: { popup: ActivityPopup }) {
  const close = useClose()
  const { img, type = 0, width = 350, height = 700, activityId = '' } = popup

  function follow() {
    close()
    void openDiyLinkWithLogin({ isLogin: true, url: activityId, linkType: linkTypeOfPopup[type] })
  }

  return (
    <div
      role="dialog"
      aria-modal="true"
      aria-label="活动"
      className="relative flex h-full items-end justify-center overflow-hidden bg-black/54 animate-[fade-in_200ms_ease-out]"
    >
      <button
        type="button"
        aria-label="查看活动"
        style={{ width, maxWidth: `min(100%, ${(100 * width) / height}vh)` }}
        onClick={follow}
      >
        <img
          src={absoluteImageUrl(img)}
          alt=""
          className="w-full rounded-2xl object-cover"
          style={{ aspectRatio: width / height }}
        />
      </button>
      <RoundButton
        icon="close"
        label="关闭"
        className="-translate-x-1/2 absolute bottom-37.5 left-1/2 size-12"
        onTap={() => close()}
      />
    </div>
  )
}
