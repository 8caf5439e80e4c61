import { makeAutoObservable, observableRef } from 'mobx'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { searchApi } from '#/services/platforms/SearchApi.ts'
import { searchOffers } from './searchOffers.ts'

/** Waits until the typed letter shows, so that the request doesn't delay it. */
const letterShown = () => new Promise((resolve) => requestIdleCallback(resolve, { timeout: 100 }))

export class SearchPageState {
  text = ''
  suggestions: string[] = []
  /** The field has the focus, and the phone shows its keyboard. */
  isTyping: boolean

  readonly #closed: AbortSignal

  constructor(closed: AbortSignal, isTyping: boolean) {
    this.#closed = closed
    this.isTyping = isTyping
    makeAutoObservable(this, { suggestions: observableRef })
  }

  start() {
    searchOffers.load(this.#closed)
  }

  async updateSuggestions(text: string) {
    // Suggestions for the word before don't fit a new one.
    if (this.text === '') this.suggestions = []
    this.text = text
    await letterShown()
    if (text !== this.text) return
    const words = await searchApi.fetchAssociationalWords(text).catch(() => [])
    if (text === this.text) this.suggestions = words
  }

  async submitSearch(keyword: string) {
    const { resultPage } = searchOffers
    this.text = ''
    this.isTyping = false
    if (resultPage) {
      const { id, property: pageProperty } = resultPage
      await pushNamedRoute('/customDirPage', { id, keyword, showArrowBack: true, pageProperty })
    } else {
      this.isTyping = (await pushNamedRoute('/searchResult', { keyword })) === true
    }
    void searchOffers.history.refresh()
  }
}
