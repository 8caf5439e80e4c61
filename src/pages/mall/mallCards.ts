/*
 * Turns the operator's card settings into complete values: which facts are shown, and the corner
 * radii as CSS.
 */
import type { CSSProperties } from 'react'
import { toDoubleOr } from '#/ui/style/styleMap.ts'

/**
 * Used when a setting is absent; stock alone has to be switched on.
 */
const fields = { name: true, price: true, marketPrice: true, salesCount: true, stock: false }

type Fields = typeof fields

/** How the operator has cards of the mall's goods look. */
export interface MallCardProperty {
  fields?: { [Name in keyof Fields]?: { show?: boolean } }
  /** Between the cards. */
  space?: number
  borderRadiusTop?: number
  borderRadiusBottom?: number
}

/** Which facts a card shows. */
export function shownFields(settings: MallCardProperty['fields'] = {}): Fields {
  // Copied, since writing into the shared defaults would leak one card's settings into the next.
  const shown = { ...fields }
  for (const name of Object.keys(fields) as (keyof Fields)[])
    shown[name] = settings[name]?.show ?? fields[name]
  return shown
}

export function cardCorners({ borderRadiusTop, borderRadiusBottom }: MallCardProperty): CSSProperties {
  // A top of 12 with no bottom gives "12px 12px 8px 8px".
  const [top, bottom] = [borderRadiusTop, borderRadiusBottom].map((radius) => `${toDoubleOr(radius, 8)}px`)
  return { borderRadius: `${top} ${top} ${bottom} ${bottom}` }
}
