import type { ButtonHTMLAttributes } from 'react'

const looks = {
  /** What the dialog suggests. */
  filled: 'bg-main font-semibold text-on-main active:opacity-85 disabled:bg-fill disabled:text-faint',
  outlined: 'border border-line active:bg-fill',
  plain: 'text-muted active:opacity-60',
}

interface DialogButtonProps extends ButtonHTMLAttributes<HTMLButtonElement> {
  look: keyof typeof looks
}

/** A button as wide as its dialog; several in a row share the width. */
export function DialogButton({ look, className = 'text-base', ...rest }: DialogButtonProps) {
  return (
    <button
      type="button"
      {...rest}
      className={`flex h-12 w-full items-center justify-center rounded-full ${looks[look]} ${className}`}
    />
  )
}
