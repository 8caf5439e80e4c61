import { type ReactNode, useRef } from 'react'
import { BuildInputField } from '#/ui/form/BuildInputField.tsx'

interface NameSearchFieldProps {
  text: string
  hint: string
  height: number
  onChange: (text: string) => void
  onSearch: () => void
  /** Of the button at the end, which is called 搜索. */
  buttonClass: string
  children: ReactNode
}

/** Searches people by name, with Enter or the button. */
export function NameSearchField(props: NameSearchFieldProps) {
  const { text, hint, height, onChange, onSearch, buttonClass, children } = props
  const field = useRef<HTMLInputElement>(null)
  const search = () => {
    field.current?.blur()
    onSearch()
  }
  return (
    <div className="flex min-w-0 flex-1 items-center rounded-full bg-surface pl-4">
      <BuildInputField
        ref={field}
        value={text}
        hint={hint}
        inputMode="search"
        autoComplete="off"
        height={height}
        clearable
        onChange={onChange}
        onSubmit={search}
      />
      <button
        type="button"
        aria-label="搜索"
        className={`ml-3 shrink-0 active:opacity-60 ${buttonClass}`}
        onClick={search}
      >
        {children}
      </button>
    </div>
  )
}
