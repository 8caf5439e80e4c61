/*
 * Draws the bottom bar of the confirm page from the state of the pricing. With a failure it shows
 * the text and a retry button, otherwise the amount to pay and the order button. While isCurrent
 * is false the amount is dimmed and the order button disabled, so nothing is ordered at a price
 * that is out of date.
 */
import { observer } from 'mobx-react-lite'
import { yuanText } from '#/lib/money.ts'
import { Button } from '#/ui/form/Button.tsx'
import { BuyBar } from '#/ui/goods/BuyBar.tsx'
import { useNextStep } from '#/ui/list/useNextStep.ts'
import type { MallOrderConfirmPageState } from './MallOrderConfirmPageState.ts'

/** The price and the button that places the order; after a failure its text and a button that tries again. */
export const ConfirmBar = observer(function ConfirmBar({ state }: { state: MallOrderConfirmPageState }) {
  const { pricing } = state
  const { settlement, failure, isCurrent } = pricing
  // An empty choice keeps the choices as they are and tries for a price again. The hook stands
  // before the early return because React needs the same hooks in the same order at each render.
  const { label, go } = useNextStep(failure, failure ? () => pricing.choose({}) : undefined)
  if (!settlement.value) return null
  return (
    <BuyBar>
      {failure ? (
        <p role="alert" className="wrap-anywhere line-clamp-3 min-w-0 flex-1 pl-2 text-[13px] text-danger">
          {failure.text}
        </p>
      ) : (
        <p className="min-w-0 flex-1 pl-2">
          合计：
          <strong
            className={`wrap-anywhere font-semibold text-lg transition-opacity ${isCurrent ? 'text-main' : 'opacity-40'}`}
          >
            {yuanText(settlement.value.price.payPrice)}
          </strong>
        </p>
      )}
      <div className="mr-2 flex w-34 shrink-0">
        {failure ? (
          <Button size="bar" key="retry" onClick={go}>
            {label}
          </Button>
        ) : (
          <Button
            size="bar"
            key="order"
            data-spends
            disabled={!isCurrent}
            onClick={() => state.submitOrder()}
          >
            提交订单
          </Button>
        )}
      </div>
    </BuyBar>
  )
})
