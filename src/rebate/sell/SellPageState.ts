import { makeAutoObservable } from 'mobx'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { copyText } from '#/actions/share/copyText.ts'
import { savePoster } from '#/actions/share/savePoster.ts'
import { sharePoster } from '#/actions/share/sharePoster.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { userService } from '#/services/account/UserService.ts'
import { contentService } from '#/services/ContentService.ts'
import { searchApi } from '#/services/platforms/SearchApi.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { askServer } from '#/ui/askServer.ts'
import { buildGoodsShareText } from './buildGoodsShareText.ts'
import { goodsShareAddress, type SharedGoods } from './goodsShareAddress.ts'

/** Goods that the user shares, to earn when friends buy them. */
export class SellPageState {
  readonly goods: SharedGoods
  inviteCode = ''
  /** A short address that shows the goods to friends; "" where the operator has no page for that. */
  readonly shareLink = new LoadedValue(() => this.makeShareLink())

  constructor(goods: SharedGoods) {
    this.goods = goods
    makeAutoObservable(this, { goods: false })
  }

  start() {
    this.shareLink.start()
  }

  private async makeShareLink(): Promise<string> {
    const [{ inviteCode }] = await Promise.all([
      userService.fetchInviteInfo(),
      appGlobals.shareConfig.shareGoods || contentService.fetchAppShare(),
    ])
    this.setInviteCode(inviteCode)
    const address = goodsShareAddress(this.goods, inviteCode)
    return address && searchApi.fetchShortLink(address)
  }

  private setInviteCode(code: string) {
    this.inviteCode = code
  }

  copyShareText() {
    return this.withLink(() => copyText(buildGoodsShareText(this.goods, this.inviteCode)))
  }

  saveGoodsPoster(poster: HTMLElement) {
    return this.withLink(() => savePoster(poster))
  }

  shareGoodsPoster(poster: HTMLElement) {
    return this.withLink(async () => {
      const text = buildGoodsShareText(this.goods, this.inviteCode)
      await copyText(text)
      await sharePoster(poster, text)
    })
  }

  /** A link that has not come yet is asked for once more. Poster and text are of use without it too. */
  private withLink(share: () => unknown) {
    return ensureLoggedIn(async () => {
      const hasAsked = this.shareLink.status === 'ready' || (await askServer(() => this.shareLink.refresh()))
      if (hasAsked !== undefined) await share()
    })
  }
}
