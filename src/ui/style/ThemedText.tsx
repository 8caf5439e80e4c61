import type { ReactNode } from 'react'
import type { Colour } from './colours.ts'
import { StyledText } from './StyledText.tsx'
import { themeTextStyleForCode } from './textStyles.ts'

interface ThemedTextProps {
  size?: number
  colour?: Colour
  bold?: boolean
  children: ReactNode
}

/** A small text; nothing at all where the text is missing. */
export function ThemedText(props: ThemedTextProps) {
  return <ThemeText code={3} {...props} />
}

/** A text on one line, or on up to `maxLines`, that ends with an ellipsis. */
export function ThemedEllipsisText({ maxLines = 1, ...props }: ThemedTextProps & { maxLines?: number }) {
  return <ThemeText code={2} max={maxLines} {...props} />
}

/** A title. */
export function ThemedTextOtherStyle(props: ThemedTextProps) {
  return <ThemeText code={12} {...props} />
}

function ThemeText({ code, max, ...props }: ThemedTextProps & { code: number; max?: number }) {
  const { size = themeTextStyleForCode(code).size, colour, bold = false, children } = props
  if (children === null || children === undefined) return null
  return (
    <StyledText list={[code, bold, size, colour]} map={{ max }}>
      {children}
    </StyledText>
  )
}
