/*
 * Gives each kind of message its icon and colours, looked up by template type.
 */
import type { IconName } from '#/ui/icons/Icon.tsx'
import type { Colour } from '#/ui/style/colours.ts'

interface CategoryStyle {
  icon: IconName
  background: Colour
  colour: Colour
}

const other: CategoryStyle = { icon: 'bellOutline', background: '#f5f5f5', colour: '#9e9e9e' }

const styles: Record<number, CategoryStyle> = {
  1: { icon: 'megaphone', background: '#fff3e0', colour: '#ff7043' },
  2: { icon: 'bellRinging', background: '#ffebee', colour: '#ef5350' },
  3: { icon: 'dollar', background: '#fff3e0', colour: '#ffb74d' },
  4: { icon: 'cartCheckOut', background: '#e3f2fd', colour: '#42a5f5' },
  5: { icon: 'fire', background: '#ffebee', colour: '#ef5350' },
}

/**
 * A type without an entry gets the neutral bell: 4 gives the cart, while 6 is not in the table and
 * gives `other`.
 */
export function messageCategoryStyle(templateType: number): CategoryStyle {
  return styles[templateType] ?? other
}
