/*
 * Draws a button in the shape of a search field and opens the search page on a tap. With a
 * `config`, the look, height and outer style come from it, and `padding`, `radius` and `height`
 * are ignored; without one, those three props shape the bar. Both cases share the same row and
 * differ in the container around it.
 */
import { observer } from 'mobx-react-lite'
import type { HotWord } from '#/services/platforms/SearchApi.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { BackArrow } from '#/ui/page/BackArrow.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { StyleMapContainer } from '#/ui/style/StyleMapContainer.tsx'
import type { Sides } from '#/ui/style/styleMap.ts'
import { openSearchForKeyword } from './openSearchForKeyword.ts'
import { SearchEntryBar } from './SearchEntryBar.tsx'
import { readSearchLook, type SearchSettings } from './searchLook.ts'

interface SearchBarConfig extends SearchSettings {
  isLocation?: boolean
  cityList?: { name: string }[]
  style?: ComponentStyle
}

interface BuildSearchBarProps {
  /** Called with the chosen city, when the search page offers cities. */
  onKeyword?: (keyword: string) => void
  config?: SearchBarConfig
  showBack?: boolean
  hotWords?: HotWord[]
  /** Without a `config`: the room around the field, its radius, and the height of the whole bar. */
  padding?: Sides
  radius?: number
  height?: number
}

/** A bar that leads to the search page. */
export const BuildSearchBar = observer(function BuildSearchBar(props: BuildSearchBarProps) {
  const { onKeyword, config, showBack = false, hotWords } = props
  const { padding = [8, 8, 24, 24], radius = 20, height = 44 } = props
  // These come only from a `config`, so a bar without one never hands a city to `onKeyword`.
  const { isLocation, cityList, style } = config ?? {}
  // Without a `config` the field is 4 lower than the bar and at most 48: a bar of 44 gives 40, one
  // of 60 gives 48.
  const look = config
    ? { ...readSearchLook(config), height: config.height ?? 48 }
    : { radius, height: Math.min(48, height - 4) }
  const row = (
    <div className="flex h-full items-center">
      {showBack && <BackArrow />}
      <SearchEntryBar
        look={look}
        hotWords={hotWords}
        onTap={() => openSearchForKeyword({ isLocation, cityList, onKeyword })}
      />
    </div>
  )
  if (!config) {
    return (
      <StyleMapContainer list={[null, height]} map={{ pd: padding }}>
        {row}
      </StyleMapContainer>
    )
  }
  // `bgColorTheme` comes last so that it wins over one in `style`. A `config.height` of 40 makes
  // the container 56 high around a field of 40.
  return (
    <BuildDiyStyledContainer
      map={{ ...style, bgColorTheme: 'transparent' }}
      height={(config.height ?? 44) + 16}
    >
      {row}
    </BuildDiyStyledContainer>
  )
})
