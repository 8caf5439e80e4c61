/*
 * Turns the user's choices into calls on the shared FreeMealShopsState. City and shop name change
 * the query and so load the list anew, while the switch for grabbable meals only filters what has
 * already arrived. The name is kept locally until it is submitted, so typing alone asks the server
 * nothing.
 */
import { observer } from 'mobx-react-lite'
import { useRef, useState } from 'react'
import { SearchBox } from '#/rebate/search/SearchBox.tsx'
import { BuildInputField } from '#/ui/form/BuildInputField.tsx'
import { Switch } from '#/ui/form/Switch.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { type FreeMealShopsState, orders } from './FreeMealShopsState.ts'

/** Chooses the city, a shop by its name, and which of the meals are shown. */
export function FreeMealSearch({ state }: { state: FreeMealShopsState }) {
  // Reads nothing observable itself and so needs no observer; the button and the filters each
  // track what they show.
  return (
    <div className="shrink-0 px-3 pb-2">
      <div className="flex items-center gap-2">
        <CityButton state={state} />
        <ShopField onSearch={(name) => state.search({ name })} />
      </div>
      <Filters state={state} />
    </div>
  )
}

const CityButton = observer(function CityButton({ state }: { state: FreeMealShopsState }) {
  return (
    <button
      type="button"
      aria-label={`城市：${state.query.city}`}
      className="flex h-11 shrink-0 items-center active:opacity-60"
      onClick={state.chooseCity}
    >
      <Icon name="location" size={16} colour="var(--main)" />
      <span className="ml-0.5 max-w-15 truncate">{state.query.city}</span>
      <Icon name="dropDown" size={16} />
    </button>
  )
})

function ShopField({ onSearch }: { onSearch: (name: string) => void }) {
  const field = useRef<HTMLInputElement>(null)
  const [text, setText] = useState('')
  return (
    <SearchBox look={{ height: 36, radius: 18 }}>
      <BuildInputField
        ref={field}
        value={text}
        hint="搜索店铺名称"
        inputMode="search"
        autoComplete="off"
        padding="0 12px 0 6px"
        height={34}
        clearable
        onChange={(typed, event) => {
          setText(typed)
          // A change without an event didn't come from typing. It drops the name at once, and
          // since an empty name is left out of the request, the shops come back unfiltered.
          if (!event) onSearch('')
        }}
        onSubmit={(typed) => {
          // Giving up the focus puts the on-screen keyboard away, so the results aren't covered.
          field.current?.blur()
          onSearch(typed.trim())
        }}
      />
    </SearchBox>
  )
}

/**
 * Exactly one order is pressed at a time. Going from 默认 to 无需评价 only filters, but entering or
 * leaving 距离最近 searches again, because the server does that sorting.
 */
const Filters = observer(function Filters({ state }: { state: FreeMealShopsState }) {
  return (
    <div className="flex h-10 items-center gap-1.5 text-tight">
      {orders.map((order) => (
        <button
          key={order}
          type="button"
          aria-pressed={order === state.order}
          className="finger-sized rounded-2xl border border-transparent bg-surface px-2.25 py-1 text-muted aria-pressed:border-main aria-pressed:bg-main/10 aria-pressed:font-semibold aria-pressed:text-main"
          onClick={() => state.chooseOrder(order)}
        >
          {order}
        </button>
      ))}
      <span aria-hidden="true" className="ml-auto shrink-0">
        只看可抢
      </span>
      <span className="-mx-1 scale-85">
        <Switch label="只看可抢" on={state.onlyGrabbable} onChange={state.showOnlyGrabbable} />
      </span>
    </div>
  )
})
