import { observer } from 'mobx-react-lite'
import { type ReactNode, useRef } from 'react'
import { BuildInputField } from '#/ui/form/BuildInputField.tsx'
import type { NameSearch } from './NameSearch.ts'

interface NameSearchFieldProps {
  search: NameSearch
  hint: string
  height: number
  /** For the button 搜索 at the end. */
  buttonClass: string
  children: ReactNode
}

/** Searches people by name, with Enter or the button. */
export const NameSearchField = observer(function NameSearchField(props: NameSearchFieldProps) {
  const { search, hint, height, buttonClass, children } = props
  const field = useRef<HTMLInputElement>(null)
  const searchNow = () => {
    field.current?.blur()
    search.run()
  }
  return (
    <div className="flex min-w-0 flex-1 items-center rounded-full bg-surface pl-4">
      <BuildInputField
        ref={field}
        value={search.text}
        hint={hint}
        inputMode="search"
        autoComplete="off"
        height={height}
        clearable
        onChange={(text) => search.changeText(text)}
        onSubmit={searchNow}
      />
      <button
        type="button"
        aria-label="搜索"
        className={`ml-3 shrink-0 active:opacity-60 ${buttonClass}`}
        onClick={searchNow}
      >
        {children}
      </button>
    </div>
  )
})
