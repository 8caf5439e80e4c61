/*
 * Checks the background and the corner radii worked out from a component's style, calling the two
 * functions directly without rendering anything.
 */
import { expect, test } from 'vitest'
import { cornerRadiiOf, type DiyStyle, diyBackground } from './BuildDiyStyledContainer.tsx'

// An empty `bgColor` counts as missing, so `bgColorTheme` applies in both modes.
test.each<[DiyStyle, light: string | undefined, dark: string | undefined]>([
  [{}, 'var(--surface)', 'var(--surface)'],
  [{ bgColor: '#FFFFFF' }, '#ffffff', 'var(--surface)'],
  [{ bgColor: '#FFFFFF', darkBgColorTheme: 'transparent' }, '#ffffff', 'transparent'],
  [{ bgColor: '', bgColorTheme: 'transparent' }, 'transparent', 'transparent'],
  [{ bgType: 'img', bgColor: '#FFFFFF' }, undefined, undefined],
])('the background of %j', (map, light, dark) => {
  expect([diyBackground(map, false), diyBackground(map, true)]).toEqual([light, dark])
})

test('a component is cut to its corners only where one is round', () => {
  // An explicit 0 is as square as a missing radius; one round corner brings all four numbers.
  expect(cornerRadiiOf({ borderTopLeftRadius: 0 })).toBeUndefined()
  expect(cornerRadiiOf({ borderBottomRightRadius: 8 })).toEqual([0, 0, 0, 8])
})
