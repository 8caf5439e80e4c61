import * as v from 'valibot'
import { apiGet, apiPost } from '#/net/http.ts'
import { listOf, listPage, needed, number, publicName, type Read, record, text, time } from '#/net/schema.ts'
import { mallOrderNotifier } from '#/store/notifiers.ts'
import { picture } from './picture.ts'
import { skuProperties } from './skuProperties.ts'

const comment = record({
  userAvatar: picture,
  userNickname: publicName,
  content: text,
  createTime: time,
  /** Stars, up to 5. */
  scores: v.optional(needed(number), 5),
  skuProperties,
  picUrls: listOf(needed(picture)),
  replyContent: text,
  replyTime: time,
})

export type ProductComment = Read<typeof comment>

export const commentTypes = { all: 0, good: 1, middling: 2, poor: 3 } as const
export type CommentType = (typeof commentTypes)[keyof typeof commentTypes]

/** What a buyer says of one article of an order. */
interface OrderItemComment {
  orderItemId: number
  /** Stars for the goods and for the service. */
  descriptionScores: number
  benefitScores: number
  content: string
  picUrls: string[]
  anonymous: boolean
}

/** What buyers say of goods of the mall. */
export const productCommentService = {
  fetchProductCommentPage: (spuId: number, pageNo = 1, type: CommentType = commentTypes.all) =>
    apiGet('/product/comment/page', {
      query: { spuId, pageNo, pageSize: 10, type },
      data: listPage(comment),
    }),

  createOrderItemComment: (comment: OrderItemComment) =>
    mallOrderNotifier.notifyAfter(apiPost('/trade/order/item/create-comment', { body: comment })),
}
