import { makeAutoObservable, observableRef } from 'mobx'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { searchApi } from '#/services/platforms/SearchApi.ts'
import { searchOffers } from './searchOffers.ts'

/** To ask the server takes time that the frame with the typed letter needs. */
const letterShown = () => new Promise((resolve) => requestIdleCallback(resolve, { timeout: 100 }))

export class SearchPageState {
  text = ''
  suggestions: string[] = []

  private readonly closed: AbortSignal

  constructor(closed: AbortSignal) {
    this.closed = closed
    makeAutoObservable<this, 'closed'>(this, { suggestions: observableRef, closed: false })
  }

  start() {
    searchOffers.load(this.closed)
  }

  async updateSuggestions(text: string) {
    this.text = text
    await letterShown()
    if (text !== this.text) return
    const words = await searchApi.fetchAssociationalWords(text).catch(() => [])
    if (text === this.text) this.suggestions = words
  }

  async submitSearch(keyword: string) {
    const { resultPage } = searchOffers
    this.text = ''
    if (resultPage) {
      const { id, property: pageProperty } = resultPage
      await pushNamedRoute('/customDirPage', { id, keyword, showArrowBack: true, pageProperty })
    } else {
      await pushNamedRoute('/searchResult', { keyword })
    }
    void searchOffers.history.refresh()
  }
}
