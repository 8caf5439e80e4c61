import { isDarkTheme } from '#/store/appearance.ts'
import { type Colour, darkModeTextColor, isPale, parseHexColor } from '#/ui/style/colours.ts'
import { toDoubleOr } from '#/ui/style/styleMap.ts'

/** How a search field looks. Colours that are not set come from the theme. */
export interface SearchLook {
  placeholder?: string
  buttonText?: string
  /** False: the button keeps its place and its tap, but is not seen. */
  showButton?: boolean
  height?: number
  radius?: number
  /** Of the glass and the buttons. */
  textColour?: Colour
  /** Of the hint, where the field has a ground of its own; else that is the theme's. */
  hintColour?: Colour
  backgroundColour?: Colour
  borderColour?: Colour
}

/** The look as the server sends it. */
export interface SearchSettings {
  placeholder?: string
  buttonText?: string
  showButton?: boolean
  height?: number
  borderRadius?: number
  textColor?: string
  backgroundColor?: string
  borderColor?: string
}

/** The server's background is made for light pages; in the dark theme it is left out. */
export function readSearchLook(settings: SearchSettings): SearchLook {
  const { placeholder = '', textColor, backgroundColor, borderColor } = settings
  const ground = backgroundColor && !isDarkTheme() ? parseHexColor(backgroundColor) : undefined
  const sentColour = darkModeTextColor(textColor, '')
  // What is white is not seen on a white field.
  const isLost = sentColour !== '' && isPale(sentColour) && !isDarkTheme() && (!ground || isPale(ground))
  const textColour = isLost ? '' : sentColour
  return {
    placeholder,
    buttonText: settings.buttonText,
    showButton: settings.showButton,
    height: toDoubleOr(settings.height, 40),
    radius: toDoubleOr(settings.borderRadius),
    textColour,
    hintColour: ground && (textColour || (isPale(ground) ? undefined : '#ffffff')),
    backgroundColour: ground,
    borderColour: borderColor ? parseHexColor(borderColor) : undefined,
  }
}
