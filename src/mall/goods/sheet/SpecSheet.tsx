/*
 * Lays out the sheet in which a specification and a count are chosen before buying. The head and
 * the buttons stay in place while the groups and the stepper scroll between them. All parts share
 * one sale: the groups and the stepper write to its choice, and the head and the buttons read the
 * result.
 */
import { observer } from 'mobx-react-lite'
import { QuantityStepper } from '#/mall/QuantityStepper.tsx'
import { useClose } from '#/navigator/useEntry.ts'
import { Button } from '#/ui/form/Button.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { activityActionLabel } from '../buy/activityActionLabel.ts'
import { addCart, buyNow } from '../buy/buySpec.ts'
import type { GoodsSale } from '../sale/GoodsSale.ts'
import { SpecGroup } from './SpecGroup.tsx'
import { SpecHead } from './SpecHead.tsx'

/** The choice of a specification and a quantity, with the buttons to buy. */
export const SpecSheet = observer(function SpecSheet({ sale }: { sale: GoodsSale }) {
  const { choice } = sale
  return (
    <div className="flex min-h-0 flex-col">
      <SpecHead sale={sale} />
      <div className="min-h-0 space-y-4 overflow-y-auto px-4 py-4">
        {choice.groups.map(([name, values]) => (
          <SpecGroup key={name} name={name} values={values} choice={choice} />
        ))}
        <div className="flex items-center justify-between">
          <span className="font-medium">数量</span>
          <QuantityStepper
            count={choice.count}
            max={choice.maxCount}
            onChange={(count) => choice.setCount(count)}
          />
        </div>
      </div>
      <Buttons sale={sale} />
    </div>
  )
})

/**
 * With a mode there is a single button for the activity; without one, the cart and direct
 * purchase, or one disabled button when sold out.
 */
const Buttons = observer(function Buttons({ sale }: { sale: GoodsSale }) {
  const close = useClose()
  const { choice, groups, mode, status } = sale
  // Wraps a purchase as a tap handler. Without a complete choice the sheet stays open with a hint;
  // otherwise it closes first, so that whatever the purchase opens doesn't meet it.
  const then = (buy: (goods: GoodsSale) => void) => () => {
    if (!choice.offer) return showToast('请选择商品规格')
    close()
    buy(sale)
  }
  // Stays undefined until an offer is chosen, so an incomplete choice doesn't read as sold out.
  const isSoldOut = choice.offer && choice.maxCount < 1
  // Sold out goes before a group that has ended. Either one disables the activity's button, but
  // its words replace the label only while the status is open.
  const hindrance = isSoldOut ? '已售罄' : groups.isTooLate && '拼团已结束'
  return (
    <div className="flex px-4 pt-2 pb-[calc(var(--inset-bottom)+16px)]">
      {mode ? (
        <Button size="bar" disabled={status !== 'open' || Boolean(hindrance)} onClick={then(buyNow)}>
          {(status === 'open' && hindrance) || activityActionLabel(sale)}
        </Button>
      ) : isSoldOut ? (
        <Button size="bar" disabled onClick={close}>
          已售罄
        </Button>
      ) : (
        <>
          <Button size="bar" className="rounded-r-none" look="soft" onClick={then(addCart)}>
            加入购物车
          </Button>
          <Button size="bar" className="rounded-l-none" onClick={then(buyNow)}>
            立即购买
          </Button>
        </>
      )}
    </div>
  )
})
