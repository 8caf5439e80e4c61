/*
 * Paints the operator's button text on a gradient that runs from left to right.
 */
import { parseHexColor } from '#/ui/style/colours.ts'

export interface BuyButton {
  text?: string
  bgBeginColor?: string
  bgEndColor?: string
}

/** Looks like a button, but the whole card takes the tap. */
export function BuildProductBuyButton({ button }: { button: BuyButton }) {
  // A missing or empty colour, or one that parseHexColor gives nothing for, becomes the theme's
  // main colour.
  const colour = (text?: string) => (text && parseHexColor(text)) || 'var(--main)'
  const background = `linear-gradient(90deg, ${colour(button.bgBeginColor)}, ${colour(button.bgEndColor)})`
  return (
    <span className="shrink-0 rounded-2xl px-3 py-1 font-medium text-on-main" style={{ background }}>
      {button.text}
    </span>
  )
}
