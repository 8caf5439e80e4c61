import * as v from 'valibot'
import { withoutNulls } from '#/lib/json.ts'
import { keepUnchanged } from '#/lib/keepUnchanged.ts'
import { table } from '#/lib/table.ts'
import { shownText } from '#/lib/texts.ts'
import { appLog } from '#/net/appLog.ts'
import { listOf, record, text } from '#/net/schema.ts'
import type { SearchPlatform } from '#/rebate/search/results/PlatformTabBar.tsx'
import { searchDataTypeForPlatform } from '#/rebate/sources/searchDataTypeForPlatform.ts'
import type { ComponentProperty, PageComponent, PageProperty } from '#/store/template.ts'
import {
  type GoodsTab,
  goodsListSettings,
  goodsTabs,
  type PageGoodsListSettings,
} from './goods/goodsListSettings.ts'
import { type HeaderRow, navigationRows, searchRow } from './headerRows.ts'

/** What the settings of a server page come to. */
export interface PageLayout {
  backgroundImage: string
  headerRows: HeaderRow[]
  /** The components that scroll, in the server's order. */
  body: PageComponent[]
  /** The list of goods that closes the page. */
  goodsList?: PageGoodsListSettings
  /** Or several of them, each with its tab. */
  goodsTabs: GoodsTab[]
  /** The goods are search results, with a list for each platform. */
  searchResultMode: boolean
  platforms: SearchPlatform[]
  showSort: boolean
  popover?: ComponentProperty
  floatingButton?: ComponentProperty
  showBackButton: boolean
  /** On a page of goods: the ways to the shop stand at its lower edge. */
  hasBuyBar: boolean
  /** It has components, but only a newer version knows any of them. */
  isUnknown: boolean
}

const searchPlatforms = listOf(record({ name: text, icon: text, platform: text }))

/** Components that set up the frame of the page. All others stand in its body. */
const frameParts: Record<string, (layout: PageLayout, property: ComponentProperty) => void> = table({
  AppSearchBar: (layout, property) => {
    layout.headerRows.push(searchRow(property))
  },
  SearchTabBar: (layout, { platforms, showSort }) => {
    layout.platforms = v.parse(searchPlatforms, platforms)
    layout.showSort = showSort !== false
  },
  AppSearchProductList: (layout, property) => {
    layout.searchResultMode = true
    layout.goodsList = { ...goodsListSettings(property), dataType: searchDataTypeForPlatform('local') }
  },
  AppProductList: (layout, property) => {
    if (property.showTabBar) layout.goodsTabs = goodsTabs(property)
    if (layout.goodsTabs.length === 0) layout.goodsList = goodsListSettings(property)
  },
  AppPlaceholder: (layout, property) => {
    layout.showBackButton ||= property.showBackButton === true
    layout.body.push({ id: 'AppPlaceholder', property })
  },
  AppDetail: (layout, property) => {
    layout.showBackButton = true
    layout.body.push({ id: 'AppDetail', property })
  },
  AppDetailTabBar: (layout) => {
    layout.hasBuyBar = true
  },
  Popover: (layout, property) => {
    layout.popover = property
  },
  FloatingActionButton: (layout, property) => {
    layout.floatingButton = property
  },
})

/** `views` has the components that can stand in the body of the page. */
export function readPageLayout(settings: PageProperty, views: Record<string, unknown>): PageLayout {
  const property = withoutNulls(settings)
  const components = Array.isArray(property.components) ? property.components : []
  const known = components.filter((component) => {
    const id = component?.id ?? ''
    return id in frameParts || id in views
  })
  const layout: PageLayout = {
    backgroundImage: shownText(property.page?.backgroundImage),
    headerRows: navigationRows(property),
    body: [],
    goodsTabs: [],
    searchResultMode: false,
    platforms: [],
    showSort: true,
    showBackButton: false,
    hasBuyBar: false,
    isUnknown: components.length > 0 && known.length === 0,
  }
  for (const component of known) {
    try {
      const setUp = frameParts[component.id ?? '']
      if (setUp) setUp(layout, component.property ?? {})
      else layout.body.push(component)
    } catch (error) {
      appLog('装修报错err:', error)
    }
  }
  return layout
}

/** A newer layout of a page. What it has in common with the former one keeps its view, and what that has loaded. */
export function keepUnchangedParts(layout: PageLayout, former: PageLayout): PageLayout {
  const [goodsList] = keepUnchanged([layout.goodsList], [former.goodsList])
  const [popover] = keepUnchanged([layout.popover], [former.popover])
  return {
    ...layout,
    headerRows: keepUnchanged(layout.headerRows, former.headerRows),
    body: keepUnchanged(layout.body, former.body),
    goodsTabs: keepUnchanged(layout.goodsTabs, former.goodsTabs),
    goodsList,
    popover,
  }
}
