import { autorun } from 'mobx'
import { presentTheme, type ThemeScheme } from '#/ui/style/themes.ts'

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
    const theme = presentTheme()
    for (const [slot, role] of Object.entries(roles)) {
      document.documentElement.style.setProperty(role, theme[slot as keyof ThemeScheme])
    }
  })
}
