import { makeAutoObservable, observableRef } from 'mobx'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { appLog } from '#/net/appLog.ts'
import { keepTrying } from '#/net/keepTrying.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { goodsRelationApi } from '#/services/account/GoodsRelationApi.ts'
import { contentService, type ServerPage, type TileEntry } from '#/services/ContentService.ts'
import { type HotWord, searchApi } from '#/services/platforms/SearchApi.ts'
import { askServer } from '#/ui/askServer.ts'

/** The page on which the operator shows search results, if he has one; known for the whole run. */
let customResultPage: ServerPage | undefined

const webPageTile = 3

export class SearchPageState {
  text = ''
  suggestions: string[] = []
  tiles: TileEntry[] = []
  guessWords: string[] = []
  hotList: HotWord[] = []
  readonly history = new LoadedValue(goodsRelationApi.fetchUserSearchHistory)

  private readonly closed: AbortSignal

  constructor(closed: AbortSignal) {
    this.closed = closed
    makeAutoObservable<this, 'closed'>(this, {
      suggestions: observableRef,
      tiles: observableRef,
      guessWords: observableRef,
      hotList: observableRef,
      history: false,
      closed: false,
    })
  }

  start() {
    void this.load(contentService.fetchSearchResultPage, (page) => {
      customResultPage = page
    })
    void this.load(contentService.fetchTileList, (tiles) => {
      this.tiles = tiles.filter(({ link_type }) => link_type !== webPageTile)
    })
    void this.load(searchApi.fetchKuHotWords, (words) => {
      this.guessWords = words
    })
    void this.load(searchApi.fetchTaoHotWords, (words) => {
      this.hotList = words
    })
  }

  /** What does not come is not missed: one can search without it. */
  private async load<Data>(fetch: () => Promise<Data>, take: (data: Data) => void) {
    try {
      take(await keepTrying(fetch, this.closed))
    } catch (error) {
      appLog('search', error)
    }
  }

  async updateSuggestions(text: string) {
    this.text = text
    const words = await searchApi.fetchAssociationalWords(text).catch(() => [])
    if (text === this.text) this.suggestions = words
  }

  async submitSearch(keyword: string) {
    this.text = ''
    if (customResultPage) {
      const { id, property: pageProperty } = customResultPage
      await pushNamedRoute('/customDirPage', { id, keyword, showArrowBack: true, pageProperty })
    } else {
      await pushNamedRoute('/searchResult', { keyword })
    }
    void this.history.refresh()
  }

  async clearSearchHistory() {
    if (!(await askServer(goodsRelationApi.deleteUserSearchHistory))) return
    this.history.value = []
    // A reply that is on its way would bring the words back.
    void this.history.refresh()
  }
}
