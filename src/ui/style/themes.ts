/*
 * Chooses the colours of the app from the theme name in the template in memory. The name leads to
 * the orange pair, to a preset or to colours set one by one, and each of these starts from the
 * orange pair, so a theme is complete even if it names few colours. Nothing is kept between calls:
 * a changed template or appearance shows at the next call. The standard and preset pairs are
 * shared objects, which callers must not alter.
 */
import { table } from '#/lib/table.ts'
import { isDarkTheme } from '#/store/appearance.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { parseHexColor } from './colours.ts'

/** The colours from which a theme is made. */
export interface ThemeScheme {
  primary: string
  /**
   * Stands on `primary`, so a preset with a pale `primary` sets a dark one here, as `shadcnYellow`
   * does.
   */
  onPrimary: string
  /** Cards, sheets and bars. */
  primaryContainer: string
  /**
   * May be translucent: the light default is black with alpha 73, which is 115 of 255 or about 45
   * percent.
   */
  secondary: string
  background: string
  tertiary: string
  /** Boxes that stand out from a card. */
  tertiaryContainer: string
  warm: string
  /**
   * Neither a preset nor the operator's colours replace this or `errorContainer`.
   */
  error: string
  errorContainer: string
}

/**
 * The order matters: `presentTheme` takes the themes apart by position.
 */
type ThemePair = [light: ThemeScheme, dark: ThemeScheme]

const orangeLight: ThemeScheme = {
  primary: '#ff7800',
  onPrimary: '#ffffff',
  primaryContainer: '#ffffff',
  secondary: '#00000073',
  background: '#fafafa',
  tertiary: '#000000',
  tertiaryContainer: '#fcf9fc',
  warm: '#ffb74d',
  error: '#ff5722',
  errorContainer: '#ffdad6',
}

const orangeDark: ThemeScheme = {
  primary: '#ff7800',
  onPrimary: '#ffffff',
  primaryContainer: '#2a2e35',
  secondary: '#ffd9b3',
  background: '#000000',
  tertiary: '#ffffff',
  tertiaryContainer: '#3d2e1c',
  warm: '#ffdbcf',
  error: '#ffb4ab',
  errorContainer: '#93000a',
}

/**
 * The later spread wins, so a colour left out stays orange's: `pinkSakura` keeps white on its
 * light `primary`.
 */
function preset(light: Partial<ThemeScheme>, dark: Partial<ThemeScheme>): ThemePair {
  return [
    { ...orangeLight, ...light },
    { ...orangeDark, ...dark },
  ]
}

/**
 * The key comes from the template, so a name such as `constructor` must find nothing here; in a
 * plain object literal it would find an inherited function.
 */
const presets: Record<string, ThemePair> = table({
  pinkSakura: preset(
    { primary: '#ce5b78', tertiaryContainer: '#fff5f7', warm: '#fbae9d' },
    { primary: '#eec4d8', onPrimary: '#4a1f2f', secondary: '#f5d6c6', tertiaryContainer: '#3b2630' },
  ),
  shadcnRed: preset(
    { primary: '#dc2626', tertiaryContainer: '#fef2f2' },
    { primary: '#dc2626', secondary: '#fecaca', tertiaryContainer: '#3a1c1c' },
  ),
  shadcnYellow: preset(
    { primary: '#eab308', onPrimary: '#422006', tertiaryContainer: '#fefce8' },
    { primary: '#facc15', onPrimary: '#422006', secondary: '#fef08a', tertiaryContainer: '#36300f' },
  ),
  sharkAndOrange: preset(
    { primary: '#1d2228', warm: '#ff7f2a', tertiaryContainer: '#f3f4f6' },
    {
      primary: '#b3bac4',
      onPrimary: '#1d2228',
      secondary: '#ffb98a',
      warm: '#ff7f2a',
      tertiaryContainer: '#23282f',
    },
  ),
  blueStoneTeal: preset(
    { primary: '#016a7a', tertiaryContainer: '#f0fafb' },
    { primary: '#4fb8c6', onPrimary: '#00363e', secondary: '#b9e6ec', tertiaryContainer: '#17333a' },
  ),
  shadOrange: preset(
    { primary: '#f97316', tertiaryContainer: '#fff7ed' },
    { primary: '#ea580c', secondary: '#fed7aa', tertiaryContainer: '#3a2415' },
  ),
})

/** A name that nobody knows gives the orange theme with the text colour that reads best on orange. */
const unnamedThemes = preset({ onPrimary: '#000000' }, { onPrimary: '#000000' })

/** The light and the dark theme that the template in memory asks for. */
export function selectAppThemes(): ThemePair {
  const page = appGlobals.template.home?.page
  // `||` rather than `??`, so that an empty name also means the default. Names are compared
  // exactly: `Default` is unknown and gets black on orange.
  const name = page?.theme || 'default'
  if (name === 'default') return buildStandardThemes()
  // `page` is there whenever the name is `diy`; the empty object only satisfies the type.
  if (name === 'diy') return buildDiyThemes(page ?? {})
  return presets[name] ?? unnamedThemes
}

/** The one in which everything is shown. */
export function presentTheme(): ThemeScheme {
  const [light, dark] = selectAppThemes()
  return isDarkTheme() ? dark : light
}

function buildStandardThemes(): ThemePair {
  return [orangeLight, orangeDark]
}

/** Colours that the operator chose one by one; a missing one keeps its default. */
function buildDiyThemes(page: Record<string, unknown>): ThemePair {
  // The values are unchecked: one that is no string, is empty or yields no colour gives way to the
  // fallback.
  const colour = (key: string, fallback: string) => {
    const text = page[key]
    return (typeof text === 'string' && text !== '' && parseHexColor(text)) || fallback
  }
  // `onPrimary`, `warm` and the error colours cannot be chosen and stay orange's. The dark
  // `secondary` has a default of its own, not the one in `orangeDark`. The keys follow no single
  // pattern (`backgroundColor` has no `light` in front), so they cannot be derived from the field
  // names.
  return [
    {
      ...orangeLight,
      primary: colour('lightPrimaryColor', orangeLight.primary),
      primaryContainer: colour('lightPrimaryContainerColor', orangeLight.primaryContainer),
      secondary: colour('lightSecondaryColor', orangeLight.secondary),
      background: colour('backgroundColor', orangeLight.background),
      tertiary: colour('lightTertiaryColor', orangeLight.tertiary),
      tertiaryContainer: colour('lightTertiaryContainer', orangeLight.tertiaryContainer),
    },
    {
      ...orangeDark,
      primary: colour('darkPrimaryColor', orangeDark.primary),
      primaryContainer: colour('darkPrimaryContainerColor', orangeDark.primaryContainer),
      secondary: colour('darkSecondaryColor', '#ffb59d'),
      background: colour('darkBackgroundColor', orangeDark.background),
      tertiary: colour('darkTertiaryColor', orangeDark.tertiary),
      tertiaryContainer: colour('darkTertiaryContainer', orangeDark.tertiaryContainer),
    },
  ]
}
