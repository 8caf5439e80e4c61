/*
 * Gets goods and category from `goodsOf` and lays out at most the first four goods as cards of
 * style 0, under the category if there is one. An answer without goods renders nothing, not even
 * the heading.
 */
import { observer } from 'mobx-react-lite'
import { goodsCardByStyle } from '#/rebate/cards/goodsCardByStyle.tsx'
import { GoodsFrame } from '#/rebate/lists/GoodsFrame.tsx'
import type { Answer } from '../Answer.ts'
import { goodsOf } from './answerGoods.ts'

/** The goods that an answer recommends. */
export const AnswerGoods = observer(function AnswerGoods({ answer }: { answer: Answer }) {
  const { goods, category } = goodsOf(answer)
  if (goods.length === 0) return null
  return (
    <section className="flex w-full flex-col gap-2">
      {category && <h3 className="font-medium">{category}</h3>}
      {goods.slice(0, 4).map((item, index) => (
        <GoodsFrame key={index} item={item}>
          {goodsCardByStyle(0, item)}
        </GoodsFrame>
      ))}
    </section>
  )
})
