import * as v from 'valibot'
import { isRecord } from '#/lib/json.ts'
import { apiGet, apiPost } from '#/net/http.ts'
import type { ListPage } from '#/net/PagedListController.ts'
import { asSent, count, listOf, maybe, needed, type Read, record, text } from '#/net/schema.ts'
import { picture } from './picture.ts'

const goodsFields = {
  id: needed(asSent),
  image: picture,
  storeName: text,
  /** In points, which come with decimals. */
  price: v.pipe(count, v.transform(Math.trunc)),
  /** How many have been exchanged. */
  sales: text,
}

const pointsGoods = record(goodsFields)

const storeInfo = record({
  ...goodsFields,
  /** In yuan. */
  otPrice: text,
  /** Pictures that describe the goods. */
  sliderImage: v.pipe(
    text,
    v.transform((pictures) => pictures.split(',').filter(Boolean)),
  ),
})

const pointsGoodsDetail = record({
  storeInfo: needed(maybe(storeInfo)),
  /** Anything in it gives the description a tab. */
  detailPics: maybe(v.unknown()),
})

export type PointsGoods = Read<typeof pointsGoods>
export type PointsGoodsDetail = Read<typeof pointsGoodsDetail>

/** Without a code only goods show that the server agrees. */
const productsReply = v.pipe(
  v.unknown(),
  v.check((reply) => isRecord(reply) && (reply.code === 0 || Array.isArray(reply.data))),
  record({ data: v.optional(v.array(v.unknown()), []) }),
)

const pageSize = 10
const mostPages = 10

/** Goods of the operator that are had for points. */
export const pointsMallApi = {
  async loadPointsMallPage(page: number): Promise<ListPage<PointsGoods>> {
    const { data } = await apiGet(`/products?&page=${page}&limit=${pageSize}&isIntegral=1`, {
      reply: productsReply,
      isAnonymous: true,
    })
    const hasNext = data.length >= pageSize && page < mostPages
    return { items: v.parse(listOf(pointsGoods), data), cursor: hasNext ? 'next' : '0' }
  },

  fetchPointsGoodsDetail: (id: string | number) =>
    apiGet(`/product/detail/${encodeURIComponent(id)}`, {
      data: maybe(pointsGoodsDetail),
      isAnonymous: true,
    }),

  /** The server refuses it if the user has too few points. */
  confirmPointsExchange: (id: string) =>
    apiPost('/integral/confirm', { agreesBySuccess: true, body: { id } }),

  createPointsOrder: (addressId: number, goodsId: string | number) =>
    apiPost('/order/create', {
      agreesBySuccess: true,
      body: { addressId, goodsId, payType: 'integral', useIntegral: 1 },
    }),
}
