import * as v from 'valibot'
import { apiGet } from '#/net/http.ts'
import { listOf, listPage, needed, number, type Read, record, text, time } from '#/net/schema.ts'
import { picture } from './picture.ts'

const comment = record({
  userAvatar: picture,
  userNickname: text,
  content: text,
  createTime: time,
  /** Stars, up to 5. */
  scores: v.optional(needed(number), 5),
  skuProperties: listOf(record({ propertyId: number, valueName: text })),
  picUrls: listOf(needed(picture)),
  replyContent: text,
  replyTime: time,
})

export type ProductComment = Read<typeof comment>

export const commentTypes = { all: 0, good: 1, middling: 2, poor: 3 } as const

/** What buyers say of goods of the mall. */
export const productCommentService = {
  fetchProductCommentPage: (
    spuId: number,
    pageNo = 1,
    type: (typeof commentTypes)[keyof typeof commentTypes] = commentTypes.all,
  ) =>
    apiGet('/product/comment/page', {
      query: { spuId, pageNo, pageSize: 10, type },
      data: listPage(comment),
    }),
}
