import type { InputHTMLAttributes, Ref } from 'react'
import { Icon } from '#/ui/icons/Icon.tsx'

interface LineFieldProps extends InputHTMLAttributes<HTMLInputElement> {
  value: string
  hint: string
  onClear: () => void
  ref?: Ref<HTMLInputElement>
}

/** A large field on a line, for the one thing that a page asks for. A cross empties it. */
export function LineField({ hint, onClear, ...input }: LineFieldProps) {
  return (
    <div className="flex h-14 items-center border-line border-b transition-colors focus-within:border-main">
      <input
        {...input}
        aria-label={hint}
        placeholder={hint}
        className="h-full min-w-0 flex-1 bg-transparent text-xl caret-main outline-none placeholder:text-faint placeholder:text-lg"
      />
      {input.value !== '' && (
        <button
          type="button"
          aria-label="清空"
          className="finger-sized ml-3 grid size-5 place-items-center rounded-full bg-fill text-muted active:opacity-60"
          onClick={onClear}
        >
          <Icon name="close" size={12} />
        </button>
      )}
    </div>
  )
}
