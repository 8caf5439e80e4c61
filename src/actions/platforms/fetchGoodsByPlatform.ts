import { douyinApi } from '#/services/DouyinApi.ts'
import type { GoodsDetail } from '#/services/GoodsDetail.ts'
import { ifGoodsApi } from '#/services/IfGoodsApi.ts'
import { jdApi } from '#/services/JdApi.ts'
import { pddApi } from '#/services/PddApi.ts'
import { taobaoApi } from '#/services/TaobaoApi.ts'
import { vipApi } from '#/services/VipApi.ts'
import { type GoodsItem, withGoodsId } from './goodsIds.ts'

const details: Record<string, (goodsId: string) => Promise<GoodsDetail>> = {
  tb: taobaoApi.fetchTaobaoGoodsDetail,
  jd: jdApi.fetchJdGoodsDetail,
  pdd: pddApi.fetchPddGoodsDetail,
  dy: douyinApi.fetchDouyinGoodsDetail,
  vip: vipApi.fetchVipGoodsDetail,
  idleFish: ifGoodsApi.fetchIdleFishGoodsDetail,
}

/** The detail of goods; an empty one without an id or for a platform that has none. */
export async function fetchGoodsByPlatform(goods: GoodsItem): Promise<GoodsDetail> {
  const { platform, goodsId } = withGoodsId(goods)
  return (goodsId && (await details[String(platform)]?.(String(goodsId)))) || {}
}
