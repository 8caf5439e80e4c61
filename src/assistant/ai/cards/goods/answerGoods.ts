import * as v from 'valibot'
import { listOf, record, text } from '#/net/schema.ts'
import { type RebateGoodsItem, rebateGoods } from '#/services/platforms/RebateGoodsItem.ts'
import type { Answer } from '../../conversation/Answer.ts'
import { firstBlockIn } from '../../messages/replyParts.ts'

interface GoodsOfAnswer {
  goods: RebateGoodsItem[]
  /** Their heading, or "". */
  category: string
  /** What further questions about them are made from. */
  keyword: string
}

const productSearch = record({ type: text, category: text, products: listOf(rebateGoods) })

/** The goods of an answer: those that came with it, else those of a search that its text begins with. */
export function goodsOf({ question, reply }: Answer): GoodsOfAnswer {
  const keyword = keywordIn(question?.text ?? '')
  const goods = reply.productData
  if (goods.length > 0) return { goods, category: '', keyword: keyword || keywordOf(goods[0]) }
  const { type, category, products } = v.parse(productSearch, firstBlockIn(reply.content))
  return { goods: type === 'product_search' ? products : [], category, keyword }
}

/** A question may set off what it is about: 找「蓝牙耳机」的同款 */
const keywordIn = (question: string) => /「(.+?)」/.exec(question)?.[1] ?? question

const keywordOf = (goods: RebateGoodsItem | undefined) =>
  (goods?.title ?? '')
    .slice(0, 10)
    .replace(/[（(].*$/, '')
    .trim()
