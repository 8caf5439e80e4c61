import { makeAutoObservable, observableRef } from 'mobx'
import { type AppConfig, parseAppConfig } from './appConfig.ts'
import type { BrokerageUserRecord } from './brokerageUserRecord.ts'
import type { CurrentUser } from './currentUser.ts'
import type { PayConfig } from './payConfig.ts'
import type { MainTemplate, PageProperty, TabItem } from './template.ts'

/** What goods and invitations are shared with. */
interface ShareConfig {
  /** The link that takes the place of "#url#" in a text. */
  share: string
  /** A text with places such as "#title#" and "#url#". */
  shareContent: string
  /** The page that shared goods lead to. */
  shareGoods: string
}

export const emptyShareConfig: ShareConfig = { share: '', shareContent: '', shareGoods: '' }

const defaultConfig = parseAppConfig({})

/** What the whole application knows for as long as it runs. */
class AppGlobals {
  /** Tab bar, home page and personal page as the server lays them out; empty until it has come. */
  template: MainTemplate = {}
  /** There is no template, and the server does not bring one. */
  startHasFailed = false
  config: AppConfig = defaultConfig
  /** The layout of goods detail pages, server page of type 5. */
  detailPage: PageProperty = {}
  /** The name under which points are shown. */
  pointsAlias = '积分'
  shareConfig = emptyShareConfig
  /** Undefined until it has been loaded for a signed-in user. */
  payConfig: PayConfig | undefined
  /** Whether it is known that somebody is signed in. After a start the server may say so late. */
  loggedIn = false
  /** Counts how often a user has come or left: what belongs to a user is forgotten whenever it changes. */
  userChanges = 0
  currentUser: CurrentUser | undefined
  /** The id of whose session has ended, as far as that is known: the open pages may still show their data. */
  formerUser: number | 'unknown' | undefined
  /** As it last came; undefined until a page has asked for it. */
  currentBrokerageUserRecord: BrokerageUserRecord | undefined
  /** Only goods lists are offered, since the user has not agreed to the privacy policy. */
  basicMode = false
  /** The tabs that the index page shows; a newer template does not change them. */
  tabs: TabItem[] = []
  /** Shows another tab of the index page, for as long as that page is there. */
  tabSwitchHook: ((index: number) => void) | undefined
  /** Runs an action for a signed-in user; a guest logs in first. The index page sets it. */
  loginGate: ((action: () => unknown) => unknown) | undefined
  /** A question that waits for the AI assistant's tab; the tab takes it and leaves "". */
  pendingAiMessage = ''
  /** Copied text is being looked up, or the goods found for it are on screen. */
  clipboardDialogOpen = false

  constructor() {
    makeAutoObservable(this, {
      template: observableRef,
      config: observableRef,
      shareConfig: observableRef,
      payConfig: observableRef,
      detailPage: observableRef,
      currentUser: observableRef,
      currentBrokerageUserRecord: observableRef,
      tabs: observableRef,
      tabSwitchHook: false,
      loginGate: false,
    })
  }

  /** The operator may show rebates to agents only. */
  get showsRebates() {
    return this.config.settleMode !== 1 || (this.loggedIn && this.currentUser?.isAgent === true)
  }

  get hasMainTemplate() {
    return Object.keys(this.template).length > 0
  }

  /** Whether the operator's configuration has come; until then the defaults hold. */
  get hasConfig() {
    return this.config !== defaultConfig
  }

  /** Without these two the start is tried again. */
  get hasStartData() {
    return this.hasMainTemplate && this.hasConfig
  }
}

export const appGlobals = new AppGlobals()
