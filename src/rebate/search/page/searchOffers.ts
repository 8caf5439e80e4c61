import { makeAutoObservable, observableRef, reaction } from 'mobx'
import { appLog } from '#/net/appLog.ts'
import { keepTrying } from '#/net/keepTrying.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { goodsRelationApi } from '#/services/account/GoodsRelationApi.ts'
import { contentService, type ServerPage, type TileEntry, tileTypes } from '#/services/ContentService.ts'
import { type HotWord, searchApi } from '#/services/platforms/SearchApi.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { askServer } from '#/ui/askServer.ts'

/**
 * What the search page offers before one types. It is kept for the whole run: the page opens with what was
 * known before, and nothing moves under the finger.
 */
class SearchOffers {
  tiles: TileEntry[] = []
  guessWords: string[] = []
  hotList: HotWord[] = []
  /** The operator's own page for search results, if there is one. */
  resultPage: ServerPage | undefined
  history = historyOfUser()

  constructor() {
    makeAutoObservable(this, {
      tiles: observableRef,
      guessWords: observableRef,
      hotList: observableRef,
      resultPage: observableRef,
      history: observableRef,
    })
    reaction(
      () => appGlobals.userChanges,
      () => {
        this.history = historyOfUser()
      },
    )
  }

  /** Loads everything at once. Failures are silent, since one can search without it. */
  load(closed: AbortSignal) {
    const load = <Data>(fetch: () => Promise<Data>, take: (data: Data) => void) =>
      keepTrying(fetch, closed).then(take, (error) => appLog('search', error))

    void load(contentService.fetchSearchResultPage, (page) => {
      this.resultPage = page
    })
    void load(contentService.fetchTileList, (tiles) => {
      this.tiles = tiles.filter(({ link_type }) => link_type !== tileTypes.webPage)
    })
    void load(searchApi.fetchKuHotWords, (words) => {
      this.guessWords = words
    })
    void load(searchApi.fetchTaoHotWords, (hotList) => {
      this.hotList = hotList.filter(({ words }) => words)
    })
  }

  async clearSearchHistory() {
    if (!(await askServer(goodsRelationApi.deleteUserSearchHistory))) return
    this.history.settle([])
  }
}

function historyOfUser() {
  return new LoadedValue(goodsRelationApi.fetchUserSearchHistory)
}

export const searchOffers = new SearchOffers()
