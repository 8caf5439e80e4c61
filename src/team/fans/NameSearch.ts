import { makeAutoObservable } from 'mobx'

/** A search for people by name. `onSearch` runs with each search, also when the name has not changed. */
export class NameSearch {
  /** The text in the field. */
  text = ''
  /** The name of the last search. */
  keyword = ''
  readonly #onSearch: (() => void) | undefined

  constructor(onSearch?: () => void) {
    this.#onSearch = onSearch
    makeAutoObservable(this)
  }

  /** An emptied field ends the search. */
  changeText(text: string) {
    this.text = text
    if (text === '') this.run()
  }

  run() {
    this.keyword = this.text.trim()
    this.#onSearch?.()
  }
}
