/*
 * Checks areaInFrame for both ways in which a picture can overflow its place.
 */
import { expect, test } from 'vitest'
import { areaInFrame } from './areaInFrame.ts'

const place = { x: 10, y: 0, width: 400, height: 800 }
const frame = { x: 60, y: 300, width: 300, height: 200 }

// For the square picture the scale is max(400/1600, 800/1600) = 0.5, so 200 screen pixels are cut
// off at either side and x = (60 - 10 + 200) / 0.5 = 500.
test.each([
  [
    'as high as its place, cut off at the sides',
    { width: 1600, height: 1600 },
    { x: 500, y: 600, width: 600, height: 400 },
  ],
  [
    'as wide as its place, cut off above and below',
    { width: 800, height: 2000 },
    { x: 100, y: 800, width: 600, height: 400 },
  ],
])('finds the frame in a picture %s', (_, picture, area) => {
  expect(areaInFrame(picture, place, frame)).toEqual(area)
})
