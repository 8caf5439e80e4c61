import { observer } from 'mobx-react-lite'
import type { OwnGoods, OwnGoodsState } from './OwnGoodsState.ts'
import { SelectionMark } from './SelectionMark.tsx'

interface EditBarProps<Item extends OwnGoods> {
  state: OwnGoodsState<Item>
  removeLabel: string
  onClean?: () => void
}

/** What can be done with the goods that are chosen. */
export const EditBar = observer(function EditBar<Item extends OwnGoods>(props: EditBarProps<Item>) {
  const { state, removeLabel, onClean } = props
  const { selected, isAllSelected } = state
  return (
    <footer className="relative flex shrink-0 items-center gap-2 bg-surface px-4 pt-2.5 pb-[calc(var(--inset-bottom)+10px)] shadow-[0_-2px_8px_var(--shadow)]">
      <button
        type="button"
        aria-pressed={isAllSelected}
        className="finger-sized mr-auto flex items-center gap-1.5 active:opacity-60"
        onClick={() => state.toggleAll()}
      >
        <SelectionMark on={isAllSelected} />
        全选
      </button>
      <BarButton label={removeLabel} enabled={selected.length > 0} onTap={() => state.remove(selected)} />
      {onClean && <BarButton label="清空" onTap={onClean} />}
    </footer>
  )
})

interface BarButtonProps {
  label: string
  enabled?: boolean
  onTap: () => void
}

function BarButton({ label, enabled = true, onTap }: BarButtonProps) {
  return (
    <button
      type="button"
      disabled={!enabled}
      className="finger-sized rounded-full bg-main px-6 py-2.5 text-on-main active:brightness-90 disabled:bg-fill disabled:text-faint"
      onClick={onTap}
    >
      {label}
    </button>
  )
}
