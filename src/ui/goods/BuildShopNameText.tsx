/*
 * Shows a shop's name on one line, cut where it is too long, and renders nothing when `shownText`
 * leaves no text.
 */
import { shownText } from '#/lib/texts.ts'

export function BuildShopNameText({
  text,
  className = '',
}: {
  text: string | undefined
  className?: string
}) {
  const name = shownText(text)
  return name && <p className={`truncate text-muted text-xs ${className}`}>{name}</p>
}
