/*
 * Lays out banners, search history, guessed words and hot words from the shared `searchOffers`.
 * Each part is an observer of its own, so one that loads redraws without the others; the last
 * three vanish while they have nothing to show. A tapped word goes to `onSearch`, a tapped banner
 * to `openActivityEntry`.
 */
import { observer } from 'mobx-react-lite'
import { openActivityEntry } from '#/actions/links/openActivityEntry.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { ImageBannerCarousel } from '#/ui/picture/ImageBannerCarousel.tsx'
import { WordChips } from '../WordChips.tsx'
import { HotList } from './HotList.tsx'
import { searchOffers } from './searchOffers.ts'

interface OfferedSearchesProps {
  onSearch: (keyword: string) => void
}

/** What one can tap in place of typing. */
export function OfferedSearches(props: OfferedSearchesProps) {
  return (
    <div className="isolate h-full space-y-5 overflow-y-auto px-4 pt-2 pb-[calc(var(--inset-bottom)+16px)]">
      <Tiles />
      <SearchHistory {...props} />
      <GuessWords {...props} />
      <HotWords {...props} />
    </div>
  )
}

/** Banners. Their room is kept from the start, so that nothing jumps when they load. */
const Tiles = observer(function Tiles() {
  // A width of 373 gives a height of about 100 (373 × 185 / 690). The box stays even if no banner
  // comes.
  const aspectRatio = 690 / 185
  return (
    <div style={{ aspectRatio }}>
      {searchOffers.tiles.length > 0 && (
        <ImageBannerCarousel
          items={searchOffers.tiles}
          aspectRatio={aspectRatio}
          cornerRadius={8}
          autoAdvance
          onItemTap={openActivityEntry}
        />
      )}
    </div>
  )
})

/**
 * Once the server has cleared the history, the store settles it to an empty list and this section
 * goes away by itself.
 */
const SearchHistory = observer(function SearchHistory({ onSearch }: OfferedSearchesProps) {
  // `searchOffers` replaces `history` when the user changes, so read it anew at each draw and
  // don't keep the object.
  const words = searchOffers.history.value ?? []
  if (!appGlobals.loggedIn || words.length === 0) return null
  return (
    <WordChips title="搜索历史" words={words} onChosen={onSearch}>
      <button
        type="button"
        aria-label="清空搜索历史"
        className="finger-sized grid size-7 place-items-center text-muted active:opacity-60"
        onClick={() => searchOffers.clearSearchHistory()}
      >
        <Icon name="close" size={16} />
      </button>
    </WordChips>
  )
})

const GuessWords = observer(function GuessWords({ onSearch }: OfferedSearchesProps) {
  if (searchOffers.guessWords.length === 0) return null
  return <WordChips title="猜你想搜" words={searchOffers.guessWords} onChosen={onSearch} />
})

const HotWords = observer(function HotWords({ onSearch }: OfferedSearchesProps) {
  // React draws nothing for false, so an empty list leaves no heading behind.
  return searchOffers.hotList.length > 0 && <HotList words={searchOffers.hotList} onSearch={onSearch} />
})
