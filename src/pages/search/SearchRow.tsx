/*
 * Joins the configured search bar to the state of its page. Hot words are loaded as the
 * component's own data, while the keyword and the platform are read from the observable state, so
 * the bar follows them.
 */
import { observer } from 'mobx-react-lite'
import { type HotWord, searchApi } from '#/services/platforms/SearchApi.ts'
import type { ComponentProperty } from '#/store/template.ts'
import type { DirPageState } from '../DirPageState.ts'
import { useComponentData } from '../useComponentData.ts'
import { DiySearchBar } from './DiySearchBar.tsx'

interface SearchRowProps {
  property: ComponentProperty
  state: DirPageState
  showBack: boolean
}

/** The search bar of a page, with what it shows of the page's state. */
export const SearchRow = observer(function SearchRow(props: SearchRowProps) {
  const { property, state, showBack } = props
  // A new page load runs this again; a changed property alone does not. Both undefined and null
  // reach the bar as an empty list.
  const hotWords = useComponentData(() => loadSearchBarHotWords(property))
  const showLocation = property.showLocation === true || state.search.platform === 'mt'
  return (
    <DiySearchBar
      property={property}
      showBack={showBack}
      hotWords={hotWords ?? []}
      showCity={showLocation}
      onSameCity={() => state.reloadGoodsList()}
      keyword={state.search.keyword}
      onSearch={state.layout?.searchResultMode ? (keyword) => state.searchPageKeyword(keyword) : undefined}
    />
  )
})

async function loadSearchBarHotWords(property: ComponentProperty): Promise<HotWord[] | null> {
  if (property.showHotKeywords !== true) return null
  // A missing setting counts as automatic: only an explicit false leads to the configured words,
  // where ['a'] becomes [{ words: 'a' }].
  if (property.autoHotKeywords !== false) return searchApi.fetchTaoHotWords()
  return ((property.hotKeywords ?? []) as string[]).map((words) => ({ words }))
}
