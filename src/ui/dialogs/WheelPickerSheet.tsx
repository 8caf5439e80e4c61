import { useState } from 'react'
import { PickerFrame } from './PickerFrame.tsx'
import { showBottomSheet } from './showAppDialog.tsx'
import { Wheel } from './Wheel.tsx'

interface PickerItem<Item> {
  name: string
  /** What the next wheel offers once this one is chosen. */
  children: Item[]
}

interface WheelPickerProps<Item> {
  title: string
  items: Item[]
  /** The name of each wheel. */
  wheels: string[]
}

/** Lets the user choose level by level. Returns what is chosen on each, as far as there is something to choose. */
export function showWheelPicker<Item extends PickerItem<Item>>(props: WheelPickerProps<Item>) {
  return showBottomSheet<Item[]>(<WheelPickerSheet {...props} />)
}

function WheelPickerSheet<Item extends PickerItem<Item>>({ title, items, wheels }: WheelPickerProps<Item>) {
  const [path, setPath] = useState(() => firstPath(items))
  const turn = (level: number, item: Item | undefined) => {
    if (item) setPath([...path.slice(0, level), item, ...firstPath(item.children)])
  }
  return (
    <PickerFrame title={title} choice={path}>
      <div className="relative flex px-2 py-3">
        <div className="absolute inset-x-2 top-1/2 h-11 -translate-y-1/2 rounded-lg bg-fill" />
        {wheels.map((label, level) => {
          const offered = level === 0 ? items : (path[level - 1]?.children ?? [])
          return (
            <Wheel
              // Another list begins at its top.
              key={`${level} ${path.slice(0, level).map(({ name }) => name)}`}
              label={label}
              names={offered.map(({ name }) => name)}
              onChosen={(index) => turn(level, offered[index])}
            />
          )
        })}
      </div>
    </PickerFrame>
  )
}

function firstPath<Item extends PickerItem<Item>>([first]: Item[]): Item[] {
  return first ? [first, ...firstPath(first.children)] : []
}
