/*
 * Loads the contract and measures how long it is read. start fetches the document and, for a
 * contract that has to be read, also loads the stored mark and begins the ticks that shorten the
 * shared countdown. The document's address comes from the route or else from the pay
 * configuration. The closed signal goes to both the ticks and the PDF reader, which destroys the
 * document when the page closes.
 */
import { makeAutoObservable } from 'mobx'
import type { PDFDocumentProxy } from 'pdfjs-dist/legacy/build/pdf.mjs'
import { repeat } from '#/lib/timers.ts'
import type { Entry } from '#/navigator/Entry.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { navigatorContext } from '#/navigator/stack.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { loadPrivateFile } from '#/net/loadFile.ts'
import { loginMissingFailure, RequestFailure } from '#/net/RequestFailure.ts'
import { payApi } from '#/services/account/PayApi.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { contractReading } from './contractReading.ts'
import { openPdf } from './openPdf.ts'

const tick = 100
const unreadable = '合同无法显示'

export class ShopContractPageState {
  readonly contract = new LoadedValue(() => this.downloadContractDocument())
  /** The page in sight, from 0. */
  currentPage = 0
  readonly #args: ArgumentsOf<'/shopContractPage'>
  readonly #entry: Entry
  readonly #closed: AbortSignal

  constructor(args: ArgumentsOf<'/shopContractPage'>, entry: Entry, closed: AbortSignal) {
    this.#args = args
    this.#entry = entry
    this.#closed = closed
    makeAutoObservable(this)
  }

  start() {
    void this.contract.refresh()
    if (!this.isToBeRead) return
    void contractReading.loadSeenStatus()
    // A tick that falls while the contract is out of sight is dropped, so the countdown pauses and
    // later goes on from where it was.
    repeat(this.#closed, tick, () => {
      if (this.isInSight) contractReading.readOn(tick)
    })
  }

  /** True for the contract that every new member has to read, false for one that is signed already. */
  get isToBeRead(): boolean {
    // The title alone decides: AgreementStep passes one with a signed contract, and even an empty
    // title counts as signed.
    return this.#args.title === undefined
  }

  get title(): string {
    return this.isToBeRead ? '加盟服务合同' : `电子协议${this.#args.title}`
  }

  /**
   * Loading time, time under another page and time in the background don't count as reading.
   */
  private get isInSight(): boolean {
    return this.contract.status === 'ready' && navigatorContext.top === this.#entry && !document.hidden
  }

  showPage(index: number) {
    this.currentPage = index
  }

  /** Called when a page of the contract can't be drawn. */
  giveUp() {
    // The document goes as the failure is set, so that the two don't stand side by side.
    this.contract.value = undefined
    this.contract.failure = new RequestFailure(unreadable)
  }

  private async downloadContractDocument(): Promise<PDFDocumentProxy> {
    // An empty url falls back to the configured address too, which ?? would not do.
    const address = this.#args.url || (await contractPreviewUrl())
    if (!address) throw appGlobals.loggedIn ? new RequestFailure(unreadable) : loginMissingFailure()
    const file = await loadPrivateFile(address)
    try {
      // The await is needed here: without it, a rejected promise would leave the method past the
      // catch, and the user would not get the text for an unreadable contract.
      return await openPdf(await file.arrayBuffer(), this.#closed)
    } catch {
      throw new RequestFailure(unreadable)
    }
  }
}

/**
 * Asks the server just when the address isn't known yet. If the configuration still has none
 * afterwards, the result is undefined and the caller throws.
 */
async function contractPreviewUrl(): Promise<string | undefined> {
  if (!appGlobals.payConfig?.contractPreviewUrl) await payApi.loadPayConfig()
  return appGlobals.payConfig?.contractPreviewUrl
}
