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

/** Children side by side, by default centred across. */
export function StyledRow({ list = '201', ...rest }: StyledFlexProps) {
  return <Flex direction="row" list={list} {...rest} />
}

/** Children below each other, by default from the left edge. */
export function StyledColumn({ list = '001', ...rest }: StyledFlexProps) {
  return <Flex direction="column" list={list} {...rest} />
}

/** Children below each other, by default centred. */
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
