/** Icons of the bottom tabs on a grid of 24: a shape, and what is drawn into it. */
const shapes: Record<string, [shape: string, detail: string]> = {
  home: ['M4 10.5 12 4l8 6.5V18.5a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2z', 'M9.5 16.5h5'],
  shop: [
    'M5 4.5h14l1.5 4.5a2.8 2.8 0 0 1-1.5 2.5V18.5a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2v-7A2.8 2.8 0 0 1 3.5 9z',
    'M8.5 10.5a3.5 3 0 0 0 7 0',
  ],
  flame: [
    'M12.3 3c.5 4 6.2 5.6 6.2 11.2a6.5 6.5 0 0 1-13 0c0-2.7 1.3-4.5 2.7-5.7.1 1.5.8 2.4 1.7 2.7C9.8 8 10.5 5 12.3 3z',
    'M9.8 16.2a2.3 2.3 0 0 0 2.2 1.8',
  ],
  cart: ['M5.6 7.5h14.9l-1.7 7.8a1.5 1.5 0 0 1-1.5 1.2H8.7a1.5 1.5 0 0 1-1.5-1.2z', 'M10.5 12h5'],
  person: ['M16 8a4 4 0 1 1-8 0 4 4 0 0 1 8 0zM4.5 20c.5-4 3.5-6 7.5-6s7 2 7.5 6z', ''],
}

/** What stands outside the shape. */
const additions: Record<string, string> = { cart: 'M2.8 4h2l.8 3.5M9.5 19.8h.01M16.5 19.8h.01' }

/**
 * Paints in the order shape, addition, detail, so that the detail lies on top of a filled shape.
 * Gives undefined for a name that `shapes` doesn't have.
 */
export function tabIconPicture(name: string, isActive: boolean): string | undefined {
  // The empty list stands in for an unknown name, since taking undefined apart would throw.
  const [shape, detail] = shapes[name] ?? []
  if (!shape) return undefined
  const colour = isActive ? '#ff7800' : '#868686'
  // An active shape is filled with its outline colour, so the detail has to turn white to stay
  // visible. The `??` keeps the word "undefined" out of the path for names without an addition,
  // such as `home`.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" fill="none" stroke="${colour}" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round"><path d="${shape}" fill="${isActive ? colour : 'none'}"/><path d="${additions[name] ?? ''}"/><path d="${detail}" stroke="${isActive ? '#fff' : colour}"/></svg>`
}
