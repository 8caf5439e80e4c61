import {
  openDouyinAppLink,
  openIdleFishLink,
  openInWebView,
  openLink,
  openPddAppLink,
  openVipAppLink,
} from '#/bridge/openLink.ts'
import { isWeChatInstalled, launchWeChatMiniProgram } from '#/bridge/weChat.ts'
import { isPlatform, type Platform } from '#/services/platforms/platform.ts'
import { settings } from '#/settings.ts'
import { showToast } from '#/ui/showToast.tsx'
import type { ConvertedLink } from './convertGoodsLinkByPlatform.ts'

type Opener = (goods: ConvertedLink) => unknown

const mainLink = ({ link, shortUrl }: ConvertedLink) => link || shortUrl

const openMainLink: Opener = (goods) => openLink(mainLink(goods), { fallbackUrl: goods.shortUrl })

const openers: Record<Platform, Opener> = {
  tb: openMainLink,
  jd: openMainLink,
  pdd: (goods) =>
    openPddAppLink(mainLink(goods), {
      async callback() {
        if (!settings.miniPrograms.pdd) openInWebView(mainLink(goods) ?? '')
        else if (await isWeChatInstalled())
          await launchWeChatMiniProgram(settings.miniPrograms.pdd, goods.wechatPath ?? '')
        else showToast('拼多多APP未安装')
      },
    }),
  vip: (goods) =>
    openVipAppLink(goods.deepUrl, {
      async callback() {
        const { vip } = settings.miniPrograms
        if (vip && (await isWeChatInstalled())) await launchWeChatMiniProgram(vip, goods.wechatPath ?? '')
        else if (goods.link) openInWebView(goods.link, { barColor: '#FF3295' })
      },
    }),
  idleFish: (goods) => openIdleFishLink(goods.deepUrl, goods.shortUrl),
  dy: (goods) => openDouyinAppLink(goods.deepUrl, goods.shortUrl),
}

/** Opens converted goods in the platform's app, else in its WeChat mini program or inside the application. */
export async function openGoodsLinkByPlatform({ platform, ...link }: ConvertedLink & { platform?: string }) {
  await (isPlatform(platform) ? openers[platform] : openMainLink)(link)
}
