/*
 * Draws one line of the cart and turns taps into changes of the shared store. Validity and editing
 * mode together decide what is offered: an invalid line can be ticked only while editing, and the
 * count of a valid one can be changed only outside it. New counts pass through `change`, which
 * limits them to the stock.
 */
import { observer } from 'mobx-react-lite'
import { yuanText } from '#/lib/money.ts'
import { navigatorContext, pushNamedRoute } from '#/navigator/stack.ts'
import type { CartLine } from '#/services/mall/CartService.ts'
import { formatSkuProperties } from '#/services/mall/skuProperties.ts'
import { SelectionMark } from '#/ui/icons/SelectionMark.tsx'
import { QuantityStepper } from '../QuantityStepper.tsx'
import { CartPicture } from './CartPicture.tsx'
import { mallCartStore } from './MallCartStore.ts'

/** A tap on the goods shows them. */
export const CartLineCard = observer(function CartLineCard({ line }: { line: CartLine }) {
  const { isValid, selected, count, spu, sku } = line
  const { editing } = mallCartStore
  const { id, name, picUrl } = spu
  const open = () => pushNamedRoute('/mallGoodsDetailPage', { id, name, picUrl })
  return (
    <article aria-label={name} className="mb-2.5 flex items-center gap-2.5 rounded-[10px] bg-surface p-3">
      {isValid || editing ? (
        <button
          type="button"
          aria-label="选择"
          aria-pressed={selected}
          className="finger-sized active:opacity-60"
          onClick={() => mallCartStore.selectSingle(line)}
        >
          <SelectionMark on={selected} />
        </button>
      ) : (
        <span className="w-5.5 shrink-0" />
      )}
      <CartPicture spu={spu} showsState={!editing} onTap={open} />
      <div className="min-w-0 flex-1">
        <button type="button" className="block w-full text-left active:opacity-60" onClick={open}>
          <span className="wrap-anywhere line-clamp-2">{name}</span>
          <span className="mt-1 block truncate text-muted text-xs">
            {formatSkuProperties(sku.properties)}
          </span>
        </button>
        <div className="mt-1.5 flex min-h-8 flex-wrap items-center justify-between gap-x-2 gap-y-1">
          <span className="font-semibold text-[15px] text-main">{yuanText(sku.price)}</span>
          {isValid && !editing && (
            <div className="ml-auto">
              <QuantityStepper count={count} min={0} max={sku.stock} onChange={change} />
            </div>
          )}
        </div>
      </div>
    </article>
  )

  // With a stock of 3, a wanted 5 becomes 3. A stock of 0 leaves the wanted count as it is,
  // because a plain minimum would give 0 and so delete the line.
  function change(wanted: number) {
    // Other people may have bought some of them since they came into the cart.
    const next = Math.min(wanted, sku.stock || wanted)
    // The stepper goes down to 0, and a count of 0 is never sent: the line is deleted instead.
    if (next > 0) mallCartStore.updateCount(line, next)
    else mallCartStore.deleteItems([line])
    // The next goods slide under the finger, or it has taken away several at once.
    if (next === 0 || next < wanted) navigatorContext.noteChange()
  }
})
