import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { absoluteImageUrl, toDoubleOr } from '#/net/format.ts'
import { isDarkTheme } from '#/store/appearance.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { tapProps } from '#/ui/TapArea.tsx'
import { backgroundPicture } from './backgroundPicture.ts'
import { type Colour, parseHexColor } from './colours.ts'

/** The server's style of a component, with what the component itself adds. */
export interface DiyStyle extends ComponentStyle {
  /** Set by a component, never by the server: the background where `bgColor` is empty. */
  bgColorTheme?: Colour
  /** Set by a component: the background in the dark where `bgColor` is set. */
  darkBgColorTheme?: Colour
}

interface BuildDiyStyledContainerProps {
  map?: DiyStyle | null
  onTap?: () => void
  /** The content fills it. */
  height?: number
  children?: ReactNode
}

/** The frame of every component of a server page. */
export const BuildDiyStyledContainer = observer(function BuildDiyStyledContainer(
  props: BuildDiyStyledContainerProps,
) {
  const { onTap, height, children } = props
  const map = props.map ?? {}
  const corners = cornersOf(map)
  return (
    <div
      {...tapProps(onTap)}
      className="diy-frame"
      style={{
        margin: sides(map.marginTop, map.marginRight, map.marginBottom, map.marginLeft),
        padding: sides(map.paddingTop, map.paddingRight, map.paddingBottom, map.paddingLeft),
        borderRadius: corners,
        overflow: corners && 'clip',
        backgroundColor: diyBackground(map, isDarkTheme()),
        backgroundImage:
          map.bgType === 'img' && map.bgImg ? backgroundPicture(absoluteImageUrl(map.bgImg)) : undefined,
        ...(height !== undefined && { height, flexShrink: 0, display: 'grid' }),
      }}
    >
      {children}
    </div>
  )
})

export function diyBackground(map: DiyStyle, isDark: boolean): Colour | undefined {
  const { bgType = 'color', bgColor, bgColorTheme, darkBgColorTheme } = map
  if (bgType !== 'color') return undefined
  if (!bgColor) return bgColorTheme ?? 'var(--surface)'
  if (isDark) return darkBgColorTheme ?? 'var(--surface)'
  return parseHexColor(bgColor)
}

/** The radii of a component, or nothing where all corners are square. */
export function cornersOf(map: DiyStyle): string | undefined {
  const radii = sides(
    map.borderTopLeftRadius,
    map.borderTopRightRadius,
    map.borderBottomRightRadius,
    map.borderBottomLeftRadius,
  )
  return radii === sides() ? undefined : radii
}

/** As CSS has them, the way round. */
function sides(...lengths: (number | undefined)[]): string {
  return [0, 1, 2, 3].map((side) => `${toDoubleOr(lengths[side])}px`).join(' ')
}
