/*
 * Lays out the city page: a search bar, the current city, the hot cities and the full index.
 * Whichever way a city is picked by name, the choice ends in selectCity of the page state, which
 * also closes the page. Relocating goes to the same state by another method. The groups are loaded
 * once there and serve both the index and the search bar.
 */
import { observer } from 'mobx-react-lite'
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { currentCity } from '#/store/currentCity.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { BuildSearchBar } from '../search/BuildSearchBar.tsx'
import { WordChips } from '../search/WordChips.tsx'
import { CityIndex } from './CityIndex.tsx'
import { CityListPageState } from './CityListPageState.ts'

/**
 * Fixed names, so these chips can be used before the city list has loaded or when it fails to.
 */
const hotCities = [
  ...['北京', '上海', '深圳', '广州', '苏州', '成都', '武汉', '杭州', '天津', '西安', '南京', '重庆'],
  ...['香港', '澳门', '台北'],
]

/** Lets the user choose the city whose offers are shown, and closes with its name. */
export function CityListPage() {
  const close = useClose()
  // The state gets the close function because the page may close only after the position of the
  // city has been found.
  const state = usePageState(() => new CityListPageState(close))
  const select = (name: string) => void state.selectCity(name)
  return (
    <PageFrame>
      <div className="flex h-full flex-col pt-(--inset-top)">
        <SearchEntry state={state} />
        <CurrentCity onRelocate={() => state.relocateCity()} />
        <div className="px-4 pb-3">
          <WordChips title="热门城市" words={hotCities} onChosen={select} />
        </div>
        <DataListView
          controller={state.groups}
          loadingCentred
          expand
          contentBuilder={(groups) => <CityIndex groups={groups} onSelect={select} />}
        />
      </div>
    </PageFrame>
  )
}

/**
 * An observer of its own: CityListPage is none, so groups.value has to be read here for the bar to
 * notice when the cities arrive.
 */
const SearchEntry = observer(function SearchEntry({ state }: { state: CityListPageState }) {
  // Stays undefined until the groups are there, which differs from an empty list. A city that
  // stands in two groups appears twice.
  const cityList = state.groups.value?.flatMap(({ names }) => names.map((name) => ({ name })))
  return (
    <BuildSearchBar
      showBack
      config={{
        placeholder: '输入城市名',
        height: 40,
        borderRadius: 20,
        isLocation: true,
        cityList,
        style: { paddingRight: 16 },
      }}
      onKeyword={(name) => state.selectCity(name)}
    />
  )
})

const CurrentCity = observer(function CurrentCity({ onRelocate }: { onRelocate: () => void }) {
  return (
    <div className="flex h-[50px] shrink-0 items-center gap-2 px-4 text-base">
      <p className="min-w-0 truncate font-semibold">当前城市: {currentCity()}</p>
      <button
        type="button"
        className="flex h-full shrink-0 items-center gap-1 text-main active:opacity-60"
        onClick={onRelocate}
      >
        <Icon name="location" size={16} />
        重新定位
      </button>
    </div>
  )
})
