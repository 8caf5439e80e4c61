/*
 * Lists the lines of the cart, valid or not, and loads them again on a refresh. The list itself
 * reads only the number of lines; each row looks up its own by index.
 */
import { computed } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { SeparatedList } from '#/ui/list/SeparatedList.tsx'
import { CartLineCard } from './CartLineCard.tsx'
import { mallCartStore } from './MallCartStore.ts'

export const CartList = observer(function CartList() {
  return (
    <div className="min-h-0 flex-1 [--inset-bottom:0px]">
      <SeparatedList
        mode="Builder"
        itemCount={mallCartStore.lineCount}
        padding="0 10px"
        onRefresh={() => mallCartStore.loadCart()}
        itemBuilder={(index) => <CartRow index={index} />}
      />
    </div>
  )
})

/** Reads its own line alone, so that a change redraws nothing else. */
const CartRow = observer(function CartRow({ index }: { index: number }) {
  // The computed wakes the row only when another object stands at this index.
  const line = useMemo(() => computed(() => mallCartStore.allCartItems[index]), [index]).get()
  // After a deletion the index may lie past the end, which gives undefined.
  return line && <CartLineCard key={line.id} line={line} />
})
