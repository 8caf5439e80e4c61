/*
 * Shows the results for one word on five platforms, all fed by a single `PlatformSearch`. The word
 * comes from the route's arguments, and the input in the top bar replaces it through
 * `search.search`. That drops the lists of all platforms and asks again for the one in sight; the
 * sort bar does the same through `search.sort`. The page itself holds no goods: its builder gets
 * the list controller of a platform and puts the sort bar over the list.
 */
import { useState } from 'react'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { SearchInputBar } from '../SearchInputBar.tsx'
import { SearchTopBar } from '../SearchTopBar.tsx'
import { searchedWord } from '../searchedWord.ts'
import { PlatformPages } from './PlatformPages.tsx'
import { PlatformSearch } from './PlatformSearch.ts'
import { PlatformSortBar } from './PlatformSortBar.tsx'
import type { SearchPlatform } from './PlatformTabBar.tsx'
import { SearchResultRow } from './SearchResultRow.tsx'

const searchPlatforms: SearchPlatform[] = [
  { name: '淘宝', platform: 'tb' },
  { name: '京东', platform: 'jd' },
  { name: '拼多多', platform: 'pdd' },
  { name: '抖音', platform: 'dy' },
  { name: '唯品会', platform: 'vip' },
]

/** The goods that the outside platforms have for a word. The operator may have a page of his own for them. */
export function SearchResultPage({ args }: { args: ArgumentsOf<'/searchResult'> }) {
  // Made once, since a new one on a later render would lose what was found. With one order for
  // all, code 4 chosen on tb also holds for dy, which has no sort bar, and outlasts a new word.
  const [search] = useState(() => new PlatformSearch(searchedWord(args), { hasOneOrder: true }))
  return (
    <PageFrame topBar={<SearchedWord search={search} />}>
      <div className="flex h-full flex-col">
        <PlatformPages
          search={search}
          platforms={searchPlatforms}
          pageBuilder={(platform, goods) => (
            <div className="flex h-full flex-col">
              <PlatformSortBar search={search} platform={platform} />
              <div className="min-h-0 flex-1">
                <RefreshList
                  controller={goods}
                  padding="8px 8px 0"
                  hintColour="var(--muted)"
                  itemBuilder={(_, item) => <SearchResultRow item={item} platform={platform} />}
                />
              </div>
            </div>
          )}
        />
      </div>
    </PageFrame>
  )
}

/** The searched word, which can be changed in place. Clearing it closes the page with `true`, and the search page takes the focus. */
function SearchedWord({ search }: { search: PlatformSearch }) {
  const close = useClose()
  // A draft: typing changes only this, and the results wait for the submit.
  const [text, setText] = useState(search.keyword)
  return (
    <SearchTopBar>
      <SearchInputBar
        text={text}
        onChanged={setText}
        onCleared={() => close(true)}
        onSubmitted={(keyword) => search.search(keyword)}
      />
    </SearchTopBar>
  )
}
