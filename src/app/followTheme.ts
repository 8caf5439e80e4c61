import { autorun } from 'mobx'
import { mixesColours, roleChannels } from '#/ui/style/mixColours.ts'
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
  const { style } = document.documentElement
  autorun(() => {
    const theme = presentTheme()
    for (const [slot, role] of Object.entries(roles)) {
      style.setProperty(role, theme[slot as keyof ThemeScheme])
    }
    if (!mixesColours) setChannels([...Object.values(roles), '--muted', '--success'])
  })
}

/** What mixes are reckoned from, where the web view has none. */
function setChannels(colours: string[]) {
  const { style } = document.documentElement
  for (const colour of colours) {
    // A role is still on its way from its old colour to the one that has been set.
    const value =
      style.getPropertyValue(colour) || getComputedStyle(document.documentElement).getPropertyValue(colour)
    for (const [variable, channel] of roleChannels(colour, value.trim())) style.setProperty(variable, channel)
  }
}
