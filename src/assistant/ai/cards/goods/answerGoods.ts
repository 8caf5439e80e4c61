import * as v from 'valibot'
import { listOf, record, text } from '#/net/schema.ts'
import type { AiReply } from '#/services/assistant/aiMessage.ts'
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

export function goodsOf({ question, reply }: Answer): GoodsOfAnswer {
  const { goods, category } = foundIn(reply)
  return { goods, category, keyword: keywordIn(question?.text ?? '') || keywordOf(goods[0]) }
}

/** The goods that came with an answer, else those of the `product_search` block in its text. */
function foundIn({ productData, content }: AiReply) {
  if (productData.length > 0) return { goods: productData, category: '' }
  const { type, category, products } = v.parse(productSearch, firstBlockIn(content))
  return { goods: type === 'product_search' ? products : [], category }
}

/** What a question has in quotes, as in 找「蓝牙耳机」的同款, else all of it. A link doesn't say what it leads to. */
const keywordIn = (question: string) =>
  /「(.+?)」/.exec(question)?.[1] ?? (/https?:/.test(question) ? '' : question)

/** The beginning of the title, without the brand or offer that may stand before it. */
const keywordOf = (goods: RebateGoodsItem | undefined) =>
  (goods?.title ?? '')
    .replace(/^【.*?】/, '')
    .slice(0, 10)
    .replace(/[（(].*$/, '')
    .trim()
