import { observer } from 'mobx-react-lite'
import { QuantityStepper } from '#/mall/QuantityStepper.tsx'
import { useClose } from '#/navigator/useEntry.ts'
import { showToast } from '#/ui/showToast.tsx'
import { activityActionLabel } from '../buy/activityActionLabel.ts'
import { BuyButton } from '../buy/BuyButton.tsx'
import { addCart, buyNow } from '../buy/buySpec.ts'
import type { MallGoodsDetailPageState } from '../MallGoodsDetailPageState.ts'
import { SpecGroup } from './SpecGroup.tsx'
import { SpecHead } from './SpecHead.tsx'

/** The specifications of goods, how many, and the ways to have them. */
export const SpecSheet = observer(function SpecSheet({ state }: { state: MallGoodsDetailPageState }) {
  const { choice } = state
  return (
    <div className="flex min-h-0 flex-col rounded-t-2xl bg-surface">
      <SpecHead state={state} />
      <div className="min-h-0 space-y-4 overflow-y-auto px-4 py-4">
        {choice.groups.map(([name, values]) => (
          <SpecGroup key={name} name={name} values={values} choice={choice} />
        ))}
        <div className="flex items-center justify-between">
          <span className="font-medium">数量</span>
          <QuantityStepper
            count={choice.count}
            most={choice.most}
            onChange={(count) => choice.setCount(count)}
          />
        </div>
      </div>
      <Buttons state={state} />
    </div>
  )
})

const Buttons = observer(function Buttons({ state }: { state: MallGoodsDetailPageState }) {
  const close = useClose()
  const { choice, mode, saleStatus } = state
  const then = (buy: (goods: MallGoodsDetailPageState) => void) => () => {
    if (!choice.offer) return showToast('请选择商品规格')
    close()
    buy(state)
  }
  const isSoldOut = choice.offer && choice.most < 1
  return (
    <div className="flex px-4 pt-2 pb-[calc(var(--inset-bottom)+16px)]">
      {mode ? (
        <BuyButton
          label={isSoldOut && saleStatus === 'open' ? '已抢光' : activityActionLabel(state)}
          enabled={saleStatus === 'open' && !isSoldOut}
          onTap={then(buyNow)}
        />
      ) : isSoldOut ? (
        <BuyButton label="已售罄" enabled={false} onTap={close} />
      ) : (
        <>
          <BuyButton label="加入购物车" side="left" isSoft onTap={then(addCart)} />
          <BuyButton label="立即购买" side="right" onTap={then(buyNow)} />
        </>
      )}
    </div>
  )
})
