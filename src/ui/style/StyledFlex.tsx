import type { ReactNode } from 'react'
import { tapProps } from '#/ui/TapArea.tsx'
import { isSet } from './boxStyle.ts'
import { flexStyle } from './flexStyle.ts'
import type { FlexMap } from './styleMap.ts'

interface StyledFlexProps {
  /** Three digits: alignment across, alignment along, and 1 where it fills the room along. */
  list?: string
  map?: FlexMap
  children?: ReactNode
}

/** Children side by side, centred across unless told otherwise. */
export function StyledRow({ list = '201', ...rest }: StyledFlexProps) {
  return <Flex direction="row" list={list} {...rest} />
}

/** Children below each other, from the left edge unless told otherwise. */
export function StyledColumn({ list = '001', ...rest }: StyledFlexProps) {
  return <Flex direction="column" list={list} {...rest} />
}

/** Children below each other, centred unless told otherwise. */
export function StyledCenteredColumn({ list = '201', ...rest }: StyledFlexProps) {
  return <Flex direction="column" list={list} {...rest} />
}

type FlexProps = StyledFlexProps & { direction: 'row' | 'column'; list: string }

function Flex({ direction, list, map = {}, children }: FlexProps) {
  return (
    <div
      {...tapProps(map.fun, map.tap)}
      className={`style-${direction} ${isSet(map.pd) ? 'style-scroll' : ''}`}
      style={flexStyle(direction, list, map)}
    >
      {children}
    </div>
  )
}
