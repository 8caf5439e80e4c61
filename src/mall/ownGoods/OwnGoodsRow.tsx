/*
 * Draws one row of the user's goods, whose tap depends on the mode of the shared state. The extra
 * content sits beside the button and not inside it, so its own taps don't also open or choose the
 * goods. The closing cast gives the observed component a generic signature, which ties the type of
 * `item` to that of `state`.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { SelectionMark } from '#/ui/icons/SelectionMark.tsx'
import { GoodsRow } from '../GoodsRow.tsx'
import type { OwnGoods, OwnGoodsState } from './OwnGoodsState.ts'

interface OwnGoodsRowProps<Item extends OwnGoods> {
  state: OwnGoodsState<Item>
  item: Item
  /** Stands beside the area that reacts to a tap on the goods. */
  children: ReactNode
}

/** A tap opens the goods; in the edit mode it chooses them. */
export const OwnGoodsRow = observer(function OwnGoodsRow<Item extends OwnGoods>(
  props: OwnGoodsRowProps<Item>,
) {
  const { state, item, children } = props
  const { spuName, picUrl, price } = item
  const { isEditing } = state
  // Outside the edit mode the choice isn't even looked up, and `aria-pressed` is left out, because
  // the button is then no toggle.
  const isSelected = isEditing && state.isSelected(item)
  return (
    <div
      className={`mb-2.5 flex items-center rounded-[10px] bg-surface ring-main ${isSelected ? 'ring-[1.5px]' : ''}`}
    >
      <button
        type="button"
        aria-pressed={isEditing ? isSelected : undefined}
        className="flex min-w-0 flex-1 items-center gap-2.5 p-3 text-left active:opacity-60"
        onClick={() => (isEditing ? state.toggle(item) : state.open(item))}
      >
        {isEditing && <SelectionMark on={isSelected} />}
        <GoodsRow name={spuName} picUrl={picUrl} price={price} />
      </button>
      {children}
    </div>
  )
}) as <Item extends OwnGoods>(props: OwnGoodsRowProps<Item>) => ReactNode
