import { autorun } from 'mobx'
import { appearance } from '#/store/appearance.ts'
import { selectAppThemes, type ThemeScheme } from './themes.ts'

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

/** Shows everything in the theme that the operator and the phone have chosen, from now on. */
export function followTheme() {
  autorun(() => {
    const [light, dark] = selectAppThemes()
    const theme = appearance.isDark ? dark : light
    for (const [slot, role] of Object.entries(roles)) {
      document.documentElement.style.setProperty(role, theme[slot as keyof ThemeScheme])
    }
  })
}
