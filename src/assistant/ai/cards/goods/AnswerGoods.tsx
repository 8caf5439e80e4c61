/*
 * Shows the goods of an answer as up to four cards, with a button that opens a sheet of all of
 * them when there are more, and questions to go on with. `goodsOf` supplies goods, category and
 * keyword together; the keyword matters only to `FollowUps`. Cards in the answer and in the sheet
 * open their goods in the same way, through `openAnswerGoods`.
 */
import { observer } from 'mobx-react-lite'
import { goodsCardByStyle } from '#/rebate/cards/goodsCardByStyle.tsx'
import { GoodsFrame } from '#/rebate/lists/GoodsFrame.tsx'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { Sheet } from '#/ui/dialogs/Sheet.tsx'
import { showBottomSheet } from '#/ui/dialogs/showAppDialog.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import type { Answer } from '../../conversation/Answer.ts'
import { goodsOf } from './answerGoods.ts'
import { FollowUps } from './FollowUps.tsx'
import { openAnswerGoods } from './openAnswerGoods.ts'

/** The goods that an answer recommends, and what may be asked next about them. */
export const AnswerGoods = observer(function AnswerGoods({ answer }: { answer: Answer }) {
  const { goods, category, keyword } = goodsOf(answer)
  // Without goods the follow-up questions are left out as well, since they are about these goods.
  if (goods.length === 0) return null
  return (
    <section className="flex w-full flex-col gap-2">
      {category && <h3 className="wrap-anywhere line-clamp-2 font-medium">{category}</h3>}
      {goods.slice(0, 4).map((item, index) => (
        <GoodsFrame key={index} item={item} onTap={() => openAnswerGoods(item)}>
          {goodsCardByStyle(0, item)}
        </GoodsFrame>
      ))}
      {goods.length > 4 && (
        <button
          type="button"
          className="flex min-h-10 items-center justify-center gap-1 rounded-lg border border-line font-medium active:bg-fill"
          onClick={() => showBottomSheet(<AllGoods title={category || '全部商品'} goods={goods} />)}
        >
          展开更多商品
          <Icon name="chevronDown" size={16} />
        </button>
      )}
      <FollowUps goods={goods} keyword={keyword} />
    </section>
  )
})

/**
 * Gets the whole list, the first four included, and lays it out in two columns, with card style 33
 * instead of 0. The position is the key, which stays unique even if the same goods come twice.
 */
function AllGoods({ title, goods }: { title: string; goods: RebateGoodsItem[] }) {
  return (
    <Sheet title={title} forCards>
      <div className="grid grid-cols-2 gap-2 p-3">
        {goods.map((item, index) => (
          <GoodsFrame key={index} item={item} onTap={() => openAnswerGoods(item)}>
            {goodsCardByStyle(33, item)}
          </GoodsFrame>
        ))}
      </div>
    </Sheet>
  )
}
