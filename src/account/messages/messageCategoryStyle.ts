import type { IconName } from '#/ui/icons/Icon.tsx'
import type { Colour } from '#/ui/style/colours.ts'

interface CategoryStyle {
  icon: IconName
  iconBg: Colour
  iconColor: Colour
}

const other: CategoryStyle = { icon: 'bellOutline', iconBg: '#f5f5f5', iconColor: '#9e9e9e' }

const styles: Record<number, CategoryStyle> = {
  1: { icon: 'megaphone', iconBg: '#fff3e0', iconColor: '#ff7043' },
  2: { icon: 'bellRinging', iconBg: '#ffebee', iconColor: '#ef5350' },
  3: { icon: 'dollar', iconBg: '#fff3e0', iconColor: '#ffb74d' },
  4: { icon: 'cartCheckOut', iconBg: '#e3f2fd', iconColor: '#42a5f5' },
  5: { icon: 'fire', iconBg: '#ffebee', iconColor: '#ef5350' },
}

export function messageCategoryStyle(templateType: number): CategoryStyle {
  return styles[templateType] ?? other
}
