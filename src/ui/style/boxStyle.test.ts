/*
 * Checks the CSS that `boxStyle` gives for style maps, gradients and fixed sizes, comparing whole
 * objects so that an extra property fails as well.
 */
import { expect, test } from 'vitest'
import { boxStyle } from './boxStyle.ts'
import { borderWidthList, horizontalGradientSpec, makeShadowSpec, type StyleMap } from './styleMap.ts'

// Sides come as top, bottom, left, right and CSS wants them clockwise, so [1, 2, 3, 4] becomes 1 4
// 2 3. A single number counts for all four sides, while missing or unreadable list entries become
// 0.
test.each<[StyleMap, object]>([
  [{ pd: 8 }, { padding: '8px 8px 8px 8px' }],
  [{ pd: [8] }, { padding: '8px 0px 0px 0px' }],
  [{ pd: [4, 6, null, 'x'] }, { padding: '4px 0px 6px 0px' }],
  [{ mg: [1, 2, 3, 4] }, { margin: '1px 4px 2px 3px' }],
  [{ pd: null, mg: undefined, fun: null }, {}],
  [{ br: [10, 10, 0, 0] }, { borderRadius: '10px 10px 0px 0px' }],
  [{ crr: [1, 2, 3, 4] }, { borderRadius: '1px 2px 4px 3px', overflow: 'clip' }],
  [{ bd: ['red', 0, 1, 0, 0] }, { borderColor: 'red', borderWidth: '0px 0px 1px 0px' }],
  [{ bd: ['red'] }, { borderColor: 'red', borderWidth: '0px 0px 0px 0px' }],
  [{ bd: borderWidthList('red') }, { borderColor: 'red', borderWidth: '1px 1px 1px 1px' }],
  [{ sd: makeShadowSpec('red') }, { boxShadow: '0px 1px 2px 0px red' }],
  [{ ali: [0] }, { display: 'grid', placeItems: 'end center' }],
  [{ anima: [600] }, { '--change': '600ms var(--ease-out-cubic)' }],
  [{ bgImg: '/a"b.png' }, { backgroundImage: expect.stringMatching(/, url\("\/a\\"b\.png"\)$/) }],
])('the style map %j looks like %j', (map, style) => expect(boxStyle([], map)).toEqual(style))

// Coordinates run from -1 to 1. Going from y 1 to y 0 points upwards, so the stops are 0% and 50%.
// Without points, begin and end coincide and the second colour fills the box. The green never
// shows, because a gradient replaces the colour.
test.each<[StyleMap['gd'], string]>([
  [horizontalGradientSpec('red', 'blue'), 'linear-gradient(to right, red 0%, blue 100%)'],
  [['red', 'blue', 0, 1, 0, 0], 'linear-gradient(to top, red 0%, blue 50%)'],
  [['red', 'blue', -1, -1, 1, 1], 'linear-gradient(to bottom right, red, blue)'],
  [['red', 'blue'], 'linear-gradient(blue, blue)'],
])('the gradient %j is %s', (gd, backgroundImage) =>
  expect(boxStyle([null, null, 'green'], { gd })).toEqual({ backgroundImage }),
)

test('a box keeps a fixed size and lets its content fill the height', () => {
  expect(boxStyle([100, 40, 'red'])).toEqual({
    width: 100,
    height: 40,
    flexShrink: 0,
    backgroundColor: 'red',
    display: 'grid',
  })
})
