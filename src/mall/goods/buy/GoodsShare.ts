import { appLog } from '#/net/appLog.ts'
import { findOrNull } from '#/net/RequestFailure.ts'
import { userService } from '#/services/account/UserService.ts'
import { contentService } from '#/services/ContentService.ts'
import type { MallSpu } from '#/services/mall/MallSpu.ts'
import { searchApi } from '#/services/platforms/SearchApi.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { getAccessToken } from '#/store/session.ts'
import { askServer } from '#/ui/askServer.ts'
import { loadThumbnail, shareCard } from './shareCard.ts'

/** Shares goods as a card of the operator's mini program. What friends buy there counts for the user. */
export class GoodsShare {
  #inviteCode = ''
  #shortLink = ''

  async share(goods: MallSpu, priceText: string) {
    const thumbnail = await askServer(async () => {
      if (await getAccessToken()) this.#inviteCode ||= await loadInviteCode()
      return loadThumbnail(goods.picUrl)
    })
    if (thumbnail === undefined) return
    this.keepShortLink(goods, priceText).catch((error) => appLog('keepShortLink', error))
    const code = this.#inviteCode && `&inviteCode=${this.#inviteCode}`
    const path = `/pages/goods/index?id=${goods.id}${code}`
    await shareCard({ path, title: goods.name, description: goods.introduction, thumbnail })
  }

  /** The first share registers the address of the goods' page on the web, for which the server makes a short link. */
  private async keepShortLink({ id, name }: MallSpu, priceText: string) {
    if (this.#shortLink) return
    if (!appGlobals.shareConfig.shareGoods) await contentService.fetchAppShare()
    const { shareGoods: page } = appGlobals.shareConfig
    if (!page) return
    const [title, price, code] = [name, priceText, this.#inviteCode].map(encodeURIComponent)
    const link = `${page}?goodsId=${id}&title=${title}&price=${price}&inviteCode=${code}`
    this.#shortLink = await searchApi.fetchShortLink(link)
  }
}

/** "" for a user who has none. */
async function loadInviteCode(): Promise<string> {
  return (await findOrNull(userService.fetchInviteInfo()))?.inviteCode ?? ''
}
