/*
 * Shows a city picker or the search for goods, depending on the arguments. In the latter,
 * `SearchPageState` holds the typed text and its suggestions, while `searchOffers` supplies what
 * is shown before typing. A word typed, tapped or suggested ends in the same `search` function.
 * `GoodsSearch` doesn't read the text itself, so a typed letter redraws the field and the
 * suggestions but not the offers.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useStandsInTab } from '#/navigator/tabPlace.tsx'
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { CityPicker } from '#/rebate/city/CityPicker.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { useReloadWhenShown } from '#/ui/tabs/useReloadWhenShown.ts'
import { SearchInputBar } from '../SearchInputBar.tsx'
import { SearchTopBar } from '../SearchTopBar.tsx'
import { OfferedSearches } from './OfferedSearches.tsx'
import { SearchPageState } from './SearchPageState.ts'
import { SuggestionPanel } from './SuggestionPanel.tsx'
import { searchOffers } from './searchOffers.ts'

type SearchPageArguments = ArgumentsOf<'/search'>

/** Where a search begins. Pages that look for a city use it too. */
export function SearchPage({ args }: { args: SearchPageArguments }) {
  return args.isLocation ? <CityPicker cities={args.cityList} /> : <GoodsSearch args={args} />
}

const GoodsSearch = observer(function GoodsSearch({ args }: { args: SearchPageArguments }) {
  const standsInTab = useStandsInTab()
  // An `autoFocus` in the arguments wins, even when false. Without it, the field starts focused
  // unless the page stands in a tab.
  const state = usePageState((closed) => new SearchPageState(closed, args.autoFocus ?? !standsInTab))
  const close = useClose()
  useReloadWhenShown(searchOffers.history, (history) => history.refresh())
  const search = (keyword: string) => {
    // With `fromCustomSearch` the keyword goes back to the opener as the page's result. Otherwise
    // `submitSearch` empties the field and opens the results on top of this page.
    if (args.fromCustomSearch) close({ keyword })
    else void state.submitSearch(keyword)
  }
  const part = { state, onSearch: search }
  return (
    <PageFrame
      topBar={
        <SearchTopBar showBack={args.showArrowBack}>
          <SearchField {...part} />
        </SearchTopBar>
      }
    >
      <OfferedSearches onSearch={search} />
      <Suggestions {...part} />
    </PageFrame>
  )
})

interface PartProps {
  state: SearchPageState
  onSearch: (keyword: string) => void
}

const SearchField = observer(function SearchField({ state, onSearch }: PartProps) {
  return (
    <SearchInputBar
      text={state.text}
      hotWords={searchOffers.hotList}
      autoFocus={state.isTyping}
      onChanged={(text) => state.updateSuggestions(text)}
      onSubmitted={onSearch}
    />
  )
})

/**
 * Going from one letter to two leaves `isOpen`, `words` and `onChosen` as they were, so the
 * memoised panel is skipped until other suggestions arrive.
 */
const Suggestions = observer(function Suggestions({ state, onSearch }: PartProps) {
  return <SuggestionPanel isOpen={state.text !== ''} words={state.suggestions} onChosen={onSearch} />
})
