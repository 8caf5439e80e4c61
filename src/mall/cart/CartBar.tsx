/*
 * Shows the total of the cart and a single button for the selected lines. The mode of the shared
 * store decides whether that button deletes or orders, and the page state carries out the tap.
 */
import { observer } from 'mobx-react-lite'
import { yuanText } from '#/lib/money.ts'
import { SelectionBar, SelectionBarButton } from '../SelectionBar.tsx'
import type { MallCartPageState } from './MallCartPageState.ts'
import { mallCartStore } from './MallCartStore.ts'

export const CartBar = observer(function CartBar({ state }: { state: MallCartPageState }) {
  // While editing, the selected items can include lines that can't be bought, but the total adds
  // up valid ones only.
  const { editing, isAllCartSelected, selectedCartTotal, selectedItems } = mallCartStore
  const count = selectedItems.length > 0 ? `(${selectedItems.length})` : ''
  return (
    <SelectionBar
      isAllSelected={isAllCartSelected}
      onToggleAll={() => mallCartStore.selectAll(!isAllCartSelected)}
    >
      <span className="flex min-w-0 flex-wrap items-baseline justify-end">
        合计：
        <strong className="min-w-0 wrap-anywhere text-right font-semibold text-base text-main">
          {yuanText(selectedCartTotal)}
        </strong>
      </span>
      {editing ? (
        <SelectionBarButton label={`删除${count}`} onTap={() => state.confirmDeleteSelected()} />
      ) : (
        <SelectionBarButton label={`去结算${count}`} onTap={() => state.checkoutSelected()} />
      )}
    </SelectionBar>
  )
})
