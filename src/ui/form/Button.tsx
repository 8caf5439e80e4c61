import type { ButtonHTMLAttributes } from 'react'

const looks = {
  /** What the user is most likely to do. */
  filled: 'bg-main text-on-main disabled:bg-fill',
  /** A second choice, beside the one in full colour. */
  soft: 'bg-main/80 text-on-main disabled:bg-fill',
  tinted: 'bg-main/10 text-main disabled:bg-fill',
  grey: 'bg-fill text-muted',
  outlined: 'inset-ring inset-ring-line',
  /** For what can't be undone. */
  warning: 'inset-ring inset-ring-danger text-danger',
  /** A way out, below what is suggested. */
  plain: 'text-muted',
}

const sizes = {
  small: 'finger-sized shrink-0 px-[13px] py-[7px] text-xs',
  medium: 'finger-sized shrink-0 px-[17px] py-[9px] text-[13px]',
  /** Shares the bar below a page with others. */
  bar: 'h-11 min-w-0 flex-1 truncate px-0.5 font-medium max-[360px]:text-[calc(13px/var(--letter-scale,1))]',
  /** As wide as the dialog or form around it; several in a row share the width. */
  wide: 'flex h-12 w-full items-center justify-center text-base data-[look=filled]:font-semibold data-[look=plain]:text-sm disabled:text-faint!',
}

export type ButtonLook = keyof typeof looks

interface ButtonProps extends ButtonHTMLAttributes<HTMLButtonElement> {
  look?: ButtonLook
  /** Without one, `className` has the measures. */
  size?: keyof typeof sizes
}

/**
 * A pill with a word on it. Disabled, it often has news, such as "已领取", which has to be readable. The large button
 * that carries out what a page is for is an `AppButton`.
 */
export function Button({ look = 'filled', size, className = '', ...rest }: ButtonProps) {
  return (
    <button
      type="button"
      data-look={look}
      {...rest}
      className={`rounded-full enabled:active:opacity-70 disabled:text-muted ${looks[look]} ${size ? sizes[size] : 'finger-sized shrink-0'} ${className}`}
    />
  )
}
