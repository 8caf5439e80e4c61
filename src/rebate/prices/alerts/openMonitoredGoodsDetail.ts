import { hasWatchedPrices, type PriceAlert, priceAlertApi } from '#/services/platforms/PriceAlertApi.ts'
import { askServer } from '#/ui/askServer.ts'
import { pushGoodsDetailPage } from '#/ui/page/goodsDetailRoute.ts'
import { showToast } from '#/ui/showToast.tsx'

/** Opens the goods of an alert. */
export async function openMonitoredGoodsDetail(alert: PriceAlert) {
  const { platform, goodsTitle, goodsImg } = alert
  if (!hasWatchedPrices(platform)) return showToast('不支持的平台')
  const goodsId = await askServer(() => presentGoodsId(alert))
  if (goodsId === undefined) return
  const goods = { platform, goodsId, title: goodsTitle, img: goodsImg }
  if (goodsId) pushGoodsDetailPage(goods)
  else showToast('商品信息不存在')
}

/** The platform may know the goods by another id than when the alert was set. */
async function presentGoodsId({ goodsId, goodsUniqueId, platform }: PriceAlert): Promise<string> {
  if (!goodsUniqueId) return goodsId
  const info = await priceAlertApi.fetchPriceAlertGoodsInfo(goodsUniqueId, platform).catch(() => undefined)
  return info?.goodsId || goodsId
}
