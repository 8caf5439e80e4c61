/*
 * Warns a user whose notifications are off and offers the way to the phone's settings. The state
 * of the permission comes through useUserData, and the page's current load comes from the
 * PageRefresh context. Closing remembers that load rather than a flag, so no effect is needed to
 * bring the prompt back: a new load simply no longer matches.
 */
import { observer } from 'mobx-react-lite'
import { use, useState } from 'react'
import { openNotificationSettings } from '#/bridge/phoneSettings.ts'
import { areNotificationsEnabled } from '#/bridge/push.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { Button } from '#/ui/form/Button.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { darkModeTextColor, parseHexColor } from '#/ui/style/colours.ts'
import { mixColours } from '#/ui/style/mixColours.ts'
import { type PageLoad, PageRefresh } from '../useComponentData.ts'
import { useUserData } from './useUserData.ts'

interface NotificationPromptProperty {
  textColor?: string
  btnTextColor?: string
  btnBgColor?: string
  closeColor?: string
  style?: ComponentStyle
}

/** For a user whose phone shows them no notifications. Once closed, it comes back with the next refresh. */
export const BuildNotificationPrompt = observer(function BuildNotificationPrompt(props: {
  property: NotificationPromptProperty
}) {
  const { textColor, btnTextColor, btnBgColor, closeColor, style } = props.property
  const areEnabled = useUserData(areNotificationsEnabled)
  const refresh = use(PageRefresh)
  // Undefined until the first closing.
  const [closedAt, setClosedAt] = useState<PageLoad>()
  // Compared with false strictly, so nothing flashes up while the answer is still undefined.
  if (areEnabled !== false || closedAt === refresh) return null
  // Marks the load of the render this function was made in, not whichever is current when it runs.
  const close = () => setClosedAt(refresh)

  const openSettings = async () => {
    // Awaited so that the prompt goes away only after the call has finished; if it rejects, close
    // is not reached and the prompt stays.
    await openNotificationSettings()
    close()
  }

  // The theme background is a mix of the main colour with the surface, used through bgColorTheme.
  // Unset button colours stay undefined, which leaves the look to Button.
  return (
    <BuildDiyStyledContainer
      map={{ ...style, bgColorTheme: mixColours('var(--main)', 14, 'var(--surface)') }}
    >
      <div className="flex h-10 items-center gap-2 px-3">
        <p
          className="line-clamp-2 min-w-0 flex-1 leading-tight"
          style={{ color: darkModeTextColor(textColor, 'var(--text)') }}
        >
          关闭通知会收不到现金到账提醒
        </p>
        <Button
          className="px-2.5 py-1"
          style={{
            color: btnTextColor && parseHexColor(btnTextColor),
            background: btnBgColor && parseHexColor(btnBgColor),
          }}
          onClick={openSettings}
        >
          立即开启
        </Button>
        <button type="button" aria-label="关闭" className="finger-sized" onClick={close}>
          <Icon name="close" size={20} colour={darkModeTextColor(closeColor, 'var(--muted)')} />
        </button>
      </div>
    </BuildDiyStyledContainer>
  )
})
