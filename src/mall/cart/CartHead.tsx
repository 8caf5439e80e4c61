/*
 * Shows how many goods can still be bought, and the button that enters or leaves editing. Invalid
 * lines are not counted, so the number can be smaller than that of the rows below.
 */
import { observer } from 'mobx-react-lite'
import type { MallCartPageState } from './MallCartPageState.ts'
import { mallCartStore } from './MallCartStore.ts'

export const CartHead = observer(function CartHead({ state }: { state: MallCartPageState }) {
  const { validItems, editing } = mallCartStore
  return (
    <header className="flex shrink-0 items-center justify-between px-4 py-2.5">
      <span>
        共<strong className="px-0.5 font-semibold text-main">{validItems.length}</strong>件商品
      </span>
      <button
        type="button"
        className="finger-sized text-muted active:opacity-60"
        onClick={() => state.toggleEditing()}
      >
        {editing ? '取消' : '编辑'}
      </button>
    </header>
  )
})
