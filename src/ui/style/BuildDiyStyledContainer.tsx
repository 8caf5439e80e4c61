import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { absoluteImageUrl } from '#/net/absoluteImageUrl.ts'
import { isDarkTheme } from '#/store/appearance.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { type Colour, parseHexColor } from './colours.ts'
import { StyleMapContainer } from './StyleMapContainer.tsx'
import { toDoubleOr } from './styleMap.ts'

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
  /** Without a width the component fills its row; `fit-content` makes it as wide as what it holds. */
  width?: number | 'fit-content'
  height?: number
  children?: ReactNode
}

/** The frame of every component of a server page. */
export const BuildDiyStyledContainer = observer(function BuildDiyStyledContainer(
  props: BuildDiyStyledContainerProps,
) {
  const { onTap, width, height, children } = props
  const map = props.map ?? {}
  return (
    <StyleMapContainer
      list={[typeof width === 'number' ? width : null, height, diyBackground(map, isDarkTheme())]}
      map={{
        mg: [map.marginTop, map.marginBottom, map.marginLeft, map.marginRight],
        pd: [map.paddingTop, map.paddingBottom, map.paddingLeft, map.paddingRight],
        crr: cornerRadiiOf(map),
        wali: width === undefined ? undefined : [toDoubleOr(map.walix), toDoubleOr(map.waliy)],
        bgImg: map.bgType === 'img' && map.bgImg ? absoluteImageUrl(map.bgImg) : undefined,
        fun: onTap,
      }}
    >
      {children}
    </StyleMapContainer>
  )
})

export function diyBackground(map: DiyStyle, isDark: boolean): Colour | undefined {
  const { bgType = 'color', bgColor, bgColorTheme, darkBgColorTheme } = map
  if (bgType !== 'color') return undefined
  if (!bgColor) return bgColorTheme ?? 'var(--surface)'
  if (isDark) return darkBgColorTheme ?? 'var(--surface)'
  return parseHexColor(bgColor)
}

/** The corners of a component, or nothing where all are square. */
export function cornerRadiiOf(map: DiyStyle): number[] | undefined {
  const radii = [
    map.borderTopLeftRadius,
    map.borderTopRightRadius,
    map.borderBottomLeftRadius,
    map.borderBottomRightRadius,
  ].map((radius) => toDoubleOr(radius))
  return radii.some((radius) => radius !== 0) ? radii : undefined
}
