/*
 * Draws a line in the vertical middle of a row of configurable height. The line is the background
 * of a borderless rule, so thickness, colour and pattern can be set apart from each other.
 */
import { observer } from 'mobx-react-lite'
import { isDarkTheme } from '#/store/appearance.ts'
import { type Colour, parseHexArgbColor } from '#/ui/style/colours.ts'
import { toDoubleOr } from '#/ui/style/styleMap.ts'

interface DividerProperty {
  /** Of the room around the line. */
  height?: number
  lineWidth?: number
  lineColor?: string
  /** "solid", "dashed", "dotted" or "none". */
  borderType?: string
  /** "horizontal" keeps the line off the edges. */
  paddingType?: string
}

/** A line between two components. */
export const Divider = observer(function Divider({ property }: { property: DividerProperty }) {
  const { height, lineWidth, lineColor, borderType = 'solid', paddingType } = property
  // This takes away the room around the line as well, not just the line.
  if (borderType === 'none') return null
  // The dark theme ignores the configured colour. An empty one counts as missing.
  const colour = isDarkTheme() ? 'var(--line)' : parseHexArgbColor(lineColor || '#dcdfe6')
  return (
    <div
      className={`flex items-center ${paddingType === 'horizontal' ? 'px-4' : ''}`}
      style={{ height: toDoubleOr(height, 30) }}
    >
      <hr
        className="m-0 w-full border-0"
        style={{ height: toDoubleOr(lineWidth, 1), background: lineBackground(borderType, colour) }}
      />
    </div>
  )
})

function lineBackground(borderType: string, colour: Colour): string {
  if (borderType === 'solid') return colour
  // Pixels of line and of gap. Dots repeat every 2 + 3 = 5 pixels; any other type that gets here
  // is drawn as dashes, every 8 + 4 = 12.
  const [mark, gap] = borderType === 'dotted' ? [2, 3] : [8, 4]
  return `repeating-linear-gradient(90deg, ${colour} 0 ${mark}px, transparent 0 ${mark + gap}px)`
}
