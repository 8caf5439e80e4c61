import { shownText } from '#/lib/texts.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { countText, salesText } from './goodsTexts.ts'

interface BuildSalesLabelProps {
  value: number | string | undefined
  /** "已售1.2万" in place of a flame and the whole figure. */
  textOnly?: boolean
  showIcon?: boolean
  /** Without it the figure counts comments. */
  salesMode?: boolean
  className?: string
}

/** How many were sold; nothing for none. */
export function BuildSalesLabel(props: BuildSalesLabelProps) {
  const { value, textOnly = false, showIcon = true, salesMode = true, className = 'text-xs' } = props
  const count = countText(value)
  if (!count) return null
  const text = salesMode ? salesText(value) : `评论数${count}`
  return (
    <span className={`shrink-0 text-muted ${className}`}>
      {!textOnly && showIcon && <Icon name="fire" size={12} className="mr-0.5 inline align-[-0.125em]" />}
      {textOnly ? text : shownText(value)}
    </span>
  )
}
