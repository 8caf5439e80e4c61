import { observer } from 'mobx-react-lite'
import { openActivityEntry } from '#/actions/links/openActivityEntry.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { CityPicker } from '#/rebate/city/CityPicker.tsx'
import { appGlobals } from '#/store/appGlobals.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { ImageBannerCarousel } from '#/ui/picture/ImageBannerCarousel.tsx'
import { useReloadWhenShown } from '#/ui/tabs/useReloadWhenShown.ts'
import { SearchInputBar } from '../SearchInputBar.tsx'
import { SearchTopBar } from '../SearchTopBar.tsx'
import { HotList } from './HotList.tsx'
import { SearchPageState } from './SearchPageState.ts'
import { SuggestionPanel } from './SuggestionPanel.tsx'
import { WordChips } from './WordChips.tsx'

type SearchPageArguments = ArgumentsOf<'/search'>

/** Where a search begins. Pages that look for a city use it too. */
export function SearchPage({ args }: { args: SearchPageArguments }) {
  return args.isLocation ? <CityPicker cities={args.cityList} /> : <GoodsSearch args={args} />
}

function GoodsSearch({ args }: { args: SearchPageArguments }) {
  const state = usePageState((closed) => new SearchPageState(closed))
  const close = useClose()
  useReloadWhenShown(() => state.history.refresh())
  const search = (keyword: string) => {
    if (args.fromCustomSearch) close({ keyword })
    else void state.submitSearch(keyword)
  }
  const part = { state, onSearch: search }
  return (
    <PageFrame
      topBar={
        <SearchTopBar showBack={args.showArrowBack}>
          <SearchField {...part} autoFocus={args.autoFocus} />
        </SearchTopBar>
      }
    >
      <div className="isolate h-full space-y-5 overflow-y-auto px-4 pt-2 pb-[calc(var(--inset-bottom)+16px)]">
        <Tiles state={state} />
        <SearchHistory {...part} />
        <GuessWords {...part} />
        <HotWords {...part} />
      </div>
      <Suggestions {...part} />
    </PageFrame>
  )
}

interface PartProps {
  state: SearchPageState
  onSearch: (keyword: string) => void
}

const SearchField = observer(function SearchField(props: PartProps & { autoFocus?: boolean }) {
  const { state, onSearch, autoFocus = true } = props
  return (
    <SearchInputBar
      text={state.text}
      hotWords={state.hotList}
      autoFocus={autoFocus}
      onChanged={(text) => state.updateSuggestions(text)}
      onSubmitted={onSearch}
    />
  )
})

/** Keeps its place from the start, so that nothing jumps when they come. */
const Tiles = observer(function Tiles({ state }: { state: SearchPageState }) {
  const aspectRatio = 690 / 185
  return (
    <div style={{ aspectRatio }}>
      {state.tiles.length > 0 && (
        <ImageBannerCarousel
          items={state.tiles}
          aspectRatio={aspectRatio}
          cornerRadius={8}
          autoAdvance
          onItemTap={openActivityEntry}
        />
      )}
    </div>
  )
})

const SearchHistory = observer(function SearchHistory({ state, onSearch }: PartProps) {
  const words = state.history.value ?? []
  if (!appGlobals.loggedIn || words.length === 0) return null
  return (
    <WordChips title="搜索历史" words={words} onSearch={onSearch}>
      <button
        type="button"
        aria-label="清空搜索历史"
        className="finger-sized grid size-7 place-items-center text-muted active:opacity-60"
        onClick={() => state.clearSearchHistory()}
      >
        <Icon name="close" size={16} />
      </button>
    </WordChips>
  )
})

const GuessWords = observer(function GuessWords({ state, onSearch }: PartProps) {
  if (state.guessWords.length === 0) return null
  return <WordChips title="猜你想搜" words={state.guessWords} onSearch={onSearch} />
})

const HotWords = observer(function HotWords({ state, onSearch }: PartProps) {
  return state.hotList.length > 0 && <HotList words={state.hotList} onSearch={onSearch} />
})

const Suggestions = observer(function Suggestions({ state, onSearch }: PartProps) {
  return <SuggestionPanel isOpen={state.text !== ''} words={state.suggestions} onChosen={onSearch} />
})
