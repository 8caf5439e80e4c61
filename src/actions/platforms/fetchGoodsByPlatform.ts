import { findOrNull } from '#/net/RequestFailure.ts'
import { douyinApi } from '#/services/platforms/DouyinApi.ts'
import type { GoodsDetail } from '#/services/platforms/GoodsDetail.ts'
import { ifGoodsApi } from '#/services/platforms/IfGoodsApi.ts'
import { jdApi } from '#/services/platforms/JdApi.ts'
import { pddApi } from '#/services/platforms/PddApi.ts'
import { isPlatform, type Platform } from '#/services/platforms/platform.ts'
import { taobaoApi } from '#/services/platforms/TaobaoApi.ts'
import { vipApi } from '#/services/platforms/VipApi.ts'
import { type GoodsItem, withGoodsId } from './goodsIds.ts'

const details: Record<Platform, (goodsId: string) => Promise<GoodsDetail>> = {
  tb: taobaoApi.fetchTaobaoGoodsDetail,
  jd: jdApi.fetchJdGoodsDetail,
  pdd: pddApi.fetchPddGoodsDetail,
  dy: douyinApi.fetchDouyinGoodsDetail,
  vip: vipApi.fetchVipGoodsDetail,
  idleFish: ifGoodsApi.fetchIdleFishGoodsDetail,
}

/** The detail of goods; an empty one when the platform does not have them any more. */
export async function fetchGoodsDetail(platform: Platform, goodsId: string): Promise<GoodsDetail> {
  return (await findOrNull(details[platform](goodsId))) ?? {}
}

/** The detail of an item from any list; empty without an id or for a platform that has no details. */
export async function fetchGoodsByPlatform(goods: GoodsItem): Promise<GoodsDetail> {
  const { platform, goodsId } = withGoodsId(goods)
  return goodsId && isPlatform(platform) ? fetchGoodsDetail(platform, String(goodsId)) : {}
}
