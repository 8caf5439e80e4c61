import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { openSearchForKeyword } from '#/rebate/search/openSearchForKeyword.ts'
import { SearchEntryBar } from '#/rebate/search/SearchEntryBar.tsx'
import { SearchInputBar } from '#/rebate/search/SearchInputBar.tsx'
import { readSearchLook, type SearchLook, type SearchSettings } from '#/rebate/search/searchLook.ts'
import type { HotWord } from '#/services/platforms/SearchApi.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { BackArrow } from '#/ui/page/BackArrow.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { CityButton } from './CityButton.tsx'
import { RightMenu, type RightMenuEntry } from './RightMenu.tsx'

interface SearchBarProperty extends SearchSettings {
  isLocation?: boolean
  cityList?: { name: string }[]
  locationTextSize?: number
  showRightMenu?: boolean
  rightMenuList?: RightMenuEntry[]
  style?: ComponentStyle
}

interface DiySearchBarProps {
  property: SearchBarProperty
  /** An arrow before the field closes the page. */
  showBack?: boolean
  /** The city stands before the field. */
  showCity?: boolean
  /** See `CityButton`. */
  onSameCity?: () => void
  /** Words that the field suggests in turn. */
  hotWords?: HotWord[]
  /** What the field shows at first. */
  keyword?: string
  /** The page searches in place; without it a tap opens the search page. */
  onSearch?: (keyword: string) => void
}

/** A bar for which the server has set nothing at all. */
const plainSearchBar: SearchBarProperty = {
  placeholder: '搜索商品或粘贴宝贝标题',
  borderRadius: 20,
  style: { paddingTop: 8, paddingBottom: 8, paddingLeft: 24, paddingRight: 24 },
}

/** The search bar in the header of a server page. */
export const DiySearchBar = observer(function DiySearchBar(props: DiySearchBarProps) {
  const { showBack, showCity, onSameCity, hotWords, keyword = '', onSearch } = props
  const property = Object.keys(props.property).length > 0 ? props.property : plainSearchBar
  const look = readSearchLook(property)
  return (
    <div className="grid h-full grid-cols-1">
      <BuildDiyStyledContainer map={{ ...property.style, bgColorTheme: 'transparent' }}>
        <div className="flex h-full items-center">
          {showBack && <BackArrow />}
          {showCity && <CityButton textSize={property.locationTextSize} onSameCity={onSameCity} />}
          {onSearch ? (
            <SearchInPlace look={look} hotWords={hotWords} keyword={keyword} onSearch={onSearch} />
          ) : (
            <SearchEntryBar look={look} hotWords={hotWords} onTap={() => openSearchForKeyword(property)} />
          )}
          {property.showRightMenu && <RightMenu entries={property.rightMenuList} />}
        </div>
      </BuildDiyStyledContainer>
    </div>
  )
})

interface SearchInPlaceProps {
  look: SearchLook
  hotWords?: HotWord[]
  keyword: string
  onSearch: (keyword: string) => void
}

function SearchInPlace({ look, hotWords, keyword, onSearch }: SearchInPlaceProps) {
  const [text, setText] = useState(keyword)
  const search = (submitted: string) => {
    setText(submitted)
    onSearch(submitted)
  }
  const change = (typed: string) => {
    if (typed === '' && keyword !== '') search('')
    else setText(typed)
  }
  return (
    <SearchInputBar text={text} onChanged={change} onSubmitted={search} look={look} hotWords={hotWords} />
  )
}
