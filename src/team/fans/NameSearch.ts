import { makeAutoObservable } from 'mobx'

/** A search for people by name. `onSearch` runs with each, also when the name is the same. */
export class NameSearch {
  /** What stands in the field. */
  text = ''
  /** What has been searched for. */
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
