import { observer } from 'mobx-react-lite'
import { QuantityStepper } from '#/mall/QuantityStepper.tsx'
import { useClose } from '#/navigator/useEntry.ts'
import { showToast } from '#/ui/showToast.tsx'
import { activityActionLabel } from '../buy/activityActionLabel.ts'
import { addCart, buyNow } from '../buy/buySpec.ts'
import { MallBuyButton } from '../buy/MallBuyButton.tsx'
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

const Buttons = observer(function Buttons({ sale }: { sale: GoodsSale }) {
  const close = useClose()
  const { choice, groups, mode, status } = sale
  const then = (buy: (goods: GoodsSale) => void) => () => {
    if (!choice.offer) return showToast('请选择商品规格')
    close()
    buy(sale)
  }
  const isSoldOut = choice.offer && choice.maxCount < 1
  return (
    <div className="flex px-4 pt-2 pb-[calc(var(--inset-bottom)+16px)]">
      {mode ? (
        <MallBuyButton
          label={isSoldOut && status === 'open' ? '已售罄' : activityActionLabel(sale)}
          enabled={status === 'open' && !isSoldOut && !groups.isTooLate}
          onTap={then(buyNow)}
        />
      ) : isSoldOut ? (
        <MallBuyButton label="已售罄" enabled={false} onTap={close} />
      ) : (
        <>
          <MallBuyButton label="加入购物车" side="left" isSoft onTap={then(addCart)} />
          <MallBuyButton label="立即购买" side="right" onTap={then(buyNow)} />
        </>
      )}
    </div>
  )
})
