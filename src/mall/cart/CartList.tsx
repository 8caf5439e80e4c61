import { observer } from 'mobx-react-lite'
import { SeparatedList } from '#/ui/list/SeparatedList.tsx'
import { CartLineCard } from './CartLineCard.tsx'
import { mallCartStore } from './MallCartStore.ts'

/** A card reads its own line, so that a change redraws nothing else. */
export const CartList = observer(function CartList() {
  return (
    <div className="min-h-0 flex-1 [--inset-bottom:0px]">
      <SeparatedList
        mode="Builder"
        itemCount={mallCartStore.lineCount}
        padding="0 10px"
        onRefresh={() => mallCartStore.loadCart()}
        itemBuilder={(index) => {
          const line = mallCartStore.allCartItems[index]
          return line && <CartLineCard key={line.id} line={line} />
        }}
      />
    </div>
  )
})
