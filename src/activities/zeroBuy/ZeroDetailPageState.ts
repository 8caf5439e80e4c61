/*
 * Loads the detail of one of the goods by its id, leaves the page when the goods turn out to be
 * gone, and fetches the link for buying them. start must run once the page is there: it watches
 * the detail, loads it and starts the authorisation monitor. The abort signal of the page ends the
 * watching.
 */
import { makeAutoObservable, reaction } from 'mobx'
import { fetchGoodsDetail } from '#/actions/platforms/fetchGoodsByPlatform.ts'
import { type GoodsItem, goodsIdOfItem } from '#/actions/platforms/goodsIds.ts'
import { PlatformAuthMonitor } from '#/actions/platforms/PlatformAuthMonitor.ts'
import { openLink } from '#/bridge/openLink.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { isFinalRefusal } from '#/net/RequestFailure.ts'
import type { GoodsDetail } from '#/services/platforms/GoodsDetail.ts'
import { taobaoApi } from '#/services/platforms/TaobaoApi.ts'
import { askServer } from '#/ui/askServer.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { showToast } from '#/ui/showToast.tsx'

export class ZeroDetailPageState {
  readonly detail: LoadedValue<GoodsDetail>
  readonly authorisation: PlatformAuthMonitor

  readonly #goodsId: string
  readonly #tappedPicture: string
  readonly #closed: AbortSignal
  readonly #close: () => void

  constructor(closed: AbortSignal, item: GoodsItem & { img?: string }, close: () => void) {
    this.#goodsId = goodsIdOfItem(item)
    this.#tappedPicture = item.img ?? ''
    this.#closed = closed
    this.#close = close
    this.detail = new LoadedValue(() => fetchGoodsDetail('tb', this.#goodsId))
    this.authorisation = new PlatformAuthMonitor('tb', closed)
    makeAutoObservable(this)
  }

  start() {
    // Without an id there is nothing to load, so neither the detail nor the monitor is started.
    if (!this.#goodsId) return this.leave()
    // Set up before the load, because a reaction runs its effect on a change and not for the value
    // it first sees. A detail that arrives without a title counts as gone.
    reaction(
      () => this.detail.value && !this.title,
      (isGone) => isGone && this.leave(),
      { signal: this.#closed },
    )
    void this.detail.refresh()
    this.authorisation.start()
  }

  private leave() {
    showToast('商品已下架')
    this.#close()
  }

  /** "" while the goods are not there. */
  get title() {
    const { title, dtitle } = this.detail.value ?? {}
    return title || dtitle || ''
  }

  get pictures(): string[] {
    const { img = '', banners = [] } = this.detail.value ?? {}
    // The tapped picture leads, so the one already seen in the list comes first. The Set drops
    // repeats: a tapped "a" with banners "a" and "b" gives two pictures, and empty addresses are
    // filtered out.
    return [...new Set([this.#tappedPicture || img, ...banners])].filter(Boolean)
  }

  async buyWithGiftMoney() {
    await this.authorisation.runAuthorised(() => this.openGoods())
  }

  private async openGoods() {
    // A final refusal leads to the invitation; other failures are just told.
    const link = await askServer(() => taobaoApi.fetchTljGoodsWord(this.#goodsId), {
      showFailure: (failure, error) =>
        isFinalRefusal(error) ? offerInvitation(failure) : showToast(failure),
    })
    // An empty string is an answer without a link and gets its own message. Other missing results
    // end silently, since showFailure has dealt with them.
    if (link) await openLink(link, { barColor: '#FF5E00' })
    else if (link === '') showToast('转链失败，请稍后重试')
  }
}

/** Whoever may have no gift money earns some by inviting friends. */
async function offerInvitation(reason: string) {
  if (await showTipConfirmDialog(reason, { confirmText: '去邀请>' })) void pushNamedRoute('/sharePage')
}
