import { observer } from 'mobx-react-lite'
import { useLayoutEffect } from 'react'
import { NavigatorView } from '#/navigator/NavigatorView.tsx'
import { appearance } from '#/store/appearance.ts'
import { EdgeSwipeBack } from '#/ui/page/EdgeSwipeBack.tsx'
import { ToastView } from '#/ui/showToast.tsx'
import { selectAppThemes, type ThemeScheme } from './themes.ts'

/** The stack of pages in the theme that the operator and the phone have chosen. */
export const RootApp = observer(function RootApp() {
  const [light, dark] = selectAppThemes()
  const theme = appearance.isDark ? dark : light
  useLayoutEffect(() => applyTheme(theme), [theme])
  return (
    <>
      <EdgeSwipeBack>
        <NavigatorView />
      </EdgeSwipeBack>
      <ToastView />
    </>
  )
})

const roles: Record<keyof ThemeScheme, string> = {
  primary: '--main',
  onPrimary: '--on-main',
  primaryContainer: '--surface',
  secondary: '--accent',
  background: '--page',
  tertiary: '--text',
  tertiaryContainer: '--raised',
  warm: '--warm',
  error: '--danger',
  errorContainer: '--danger-soft',
}

function applyTheme(theme: ThemeScheme) {
  for (const [slot, role] of Object.entries(roles)) {
    document.documentElement.style.setProperty(role, theme[slot as keyof ThemeScheme])
  }
}
