/*
 * Asks for consent, then passes the goods on to the check of the Taobao authorisation, with
 * opening their short link as the step to run.
 */
import { taobaoApi } from '#/services/platforms/TaobaoApi.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { showAppDialog } from '#/ui/dialogs/showAppDialog.tsx'
import { TipDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { openConvertedLink } from './openConvertedLink.ts'
import { openWithPlatformAuth } from './platformAuth.ts'

/** Asks before the user leaves for goods in the Taobao app. */
export async function confirmOpenTaobaoApp(goodsId: string) {
  const message = `${appGlobals.config.appInfo.appName}想要打开【淘宝APP】，是否继续？`
  const agrees = await showAppDialog(<TipDialog title="提示" message={message} confirmText="继续" />, {
    dismissible: true,
  })
  // Anything but a clear yes ends here, before a link is requested.
  if (!agrees) return
  // The link is passed as a function, so the server is asked only when that runs.
  await openWithPlatformAuth('tb', () =>
    openConvertedLink(async () => (await taobaoApi.fetchTaobaoGoodsWord(goodsId)).shortUrl),
  )
}
