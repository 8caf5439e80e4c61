/*
 * Claims found goods by way of buyAtPlatform, then opens them by link or by detail route.
 */
import { buyAtPlatform } from '#/actions/platforms/platformAuth.ts'
import { openLinkWithTitle } from '#/bridge/openLink.ts'
import { pushAnyRoute } from '#/navigator/stack.ts'
import type { ParsedContent } from '#/services/platforms/SearchApi.ts'
import { detailRouteForPlatType, platKeyForPlatType } from '#/ui/page/goodsDetailRoute.ts'

/** Opens the goods that were found, and closes the dialog that offers them. */
export async function claimClipboardOffer(data: ParsedContent, close: () => void) {
  await buyAtPlatform(platKeyForPlatType(data.platType), async () => {
    // Only reached once buyAtPlatform runs the callback; until then the dialog stays.
    close()
    await openClipboardGoods(data)
    return true
  })
}

async function openClipboardGoods(data: ParsedContent) {
  // Needs both type 1 and a short link; otherwise the detail route is used.
  if (data.platType === 1 && data.shortUrl) return openLinkWithTitle(data.shortUrl)
  const { name, args } = detailRouteForPlatType(data.platType, { ...data })
  void pushAnyRoute(name, args)
}
