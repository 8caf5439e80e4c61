/*
 * Offers the actions of the edit mode: choose all or none, remove what is chosen, and clear the
 * list where the page allows it. It keeps no choice of its own but reads `OwnGoodsState`, and as
 * an observer it follows each tap on a row.
 */
import { observer } from 'mobx-react-lite'
import { SelectionBar, SelectionBarButton } from '../SelectionBar.tsx'
import type { OwnGoods, OwnGoodsState } from './OwnGoodsState.ts'

interface EditBarProps<Item extends OwnGoods> {
  state: OwnGoodsState<Item>
  removeLabel: string
  onClean?: () => void
}

/** What can be done with the goods that are chosen. */
export const EditBar = observer(function EditBar<Item extends OwnGoods>(props: EditBarProps<Item>) {
  const { state, removeLabel, onClean } = props
  // Both cover only the goods loaded so far, so "all" doesn't reach pages that are still to come.
  const { selected, isAllSelected } = state
  return (
    <SelectionBar isAllSelected={isAllSelected} onToggleAll={() => state.toggleAll()}>
      <SelectionBarButton
        label={removeLabel}
        enabled={selected.length > 0}
        onTap={() => state.remove(selected)}
      />
      {onClean && <SelectionBarButton label="清空" onTap={onClean} />}
    </SelectionBar>
  )
})
