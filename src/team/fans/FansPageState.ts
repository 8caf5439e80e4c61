import { makeAutoObservable } from 'mobx'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { brokerageService } from '#/services/team/BrokerageService.ts'

/** The levels of fans, and the word by which all of them are searched. */
export class FansPageState {
  readonly tabs = new LoadedValue(brokerageService.fetchFansTabs)
  /** What stands in the search field. */
  text = ''
  /** What has been searched for. */
  keyword = ''

  constructor() {
    makeAutoObservable(this, { tabs: false })
  }

  start() {
    void this.tabs.refresh()
  }

  changeText(text: string) {
    this.text = text
    if (text === '') this.search()
  }

  search() {
    this.keyword = this.text
  }
}
