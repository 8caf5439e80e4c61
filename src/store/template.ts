import { shownText } from '#/lib/texts.ts'

/** The server lays pages out as data. Every key may be missing. */
export interface MainTemplate {
  property?: { tabBar?: TabBarTemplate }
  home?: PageProperty
  user?: PageProperty
}

export interface TabBarTemplate {
  style?: { tabStyle?: string; bgColor?: string; color?: string; activeColor?: string }
  items?: TabItem[]
}

export interface TabItem {
  url?: string
  text?: string
  iconUrl?: string
  activeIconUrl?: string
}

/** The tabs of a template, made of nothing but texts; none when the template has no list of them. */
export function tabsOf(template: MainTemplate): TabItem[] {
  const items: unknown = template.property?.tabBar?.items
  return Array.isArray(items) ? items.map(readTab) : []
}

function readTab(item: { [Key in keyof TabItem]: unknown } | null): TabItem {
  return {
    url: shownText(item?.url),
    text: shownText(item?.text),
    iconUrl: shownText(item?.iconUrl),
    activeIconUrl: shownText(item?.activeIconUrl),
  }
}

export const needsNewerVersion = '当前版本还打不开这个页面，请更新到最新版本'

/** One page. */
export interface PageProperty {
  page?: { backgroundImage?: string; showNavigationBar?: boolean; theme?: string; [color: string]: unknown }
  navigationBar?: ComponentStyle & { otherCells?: NavigationCell[] }
  components?: PageComponent[]
}

/** Something on the grid of the navigation bar: eight columns, and rows of 34 pixels. */
export interface NavigationCell {
  type?: string
  left?: number
  top?: number
  width?: number
  height?: number
  text?: string
  textColor?: string
  textShimmer?: boolean
  textShimmerColor?: string
  /** The route that a text opens. */
  url?: string
  msgCenterColor?: string
}

/** One component of a page: its type name and its own settings. */
export interface PageComponent {
  id?: string
  property?: ComponentProperty
}

export type ComponentProperty = Record<string, unknown> & { style?: ComponentStyle }

/** How a component is framed. */
export interface ComponentStyle {
  bgType?: string
  bgColor?: string
  bgImg?: string
  marginTop?: number
  marginBottom?: number
  marginLeft?: number
  marginRight?: number
  paddingTop?: number
  paddingBottom?: number
  paddingLeft?: number
  paddingRight?: number
  borderTopLeftRadius?: number
  borderTopRightRadius?: number
  borderBottomLeftRadius?: number
  borderBottomRightRadius?: number
  walix?: number
  waliy?: number
}
