/*
 * Checks the light palette a few colours at a time; colours that a row leaves out are not
 * compared.
 */
import { expect, test } from 'vitest'
import { newUserZonePalette } from './newUserZonePalette.ts'

// In the last row hue 330 turned by 45 wraps round to 15.
test.each([
  ['#808080', { top: 'hsl(24 50% 94%)', title: 'hsl(24 85% 36%)', onButton: 'hsl(69 55% 26%)' }],
  ['#ff7800', { top: 'hsl(28 50% 94%)', line: 'hsl(28 80% 82%)', button: 'hsl(73 85% 74%)' }],
  ['#997777', { title: 'hsl(0 45% 36%)' }],
  ['#ff0080', { title: 'hsl(330 85% 36%)', button: 'hsl(15 85% 74%)' }],
])('the zone for new users takes its colours from %s', (main, palette) =>
  expect(newUserZonePalette(main)).toMatchObject(palette),
)
