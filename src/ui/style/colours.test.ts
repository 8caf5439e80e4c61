/*
 * Checks the readers that turn colour texts into CSS colours, and the functions that pick a colour
 * by brightness and saturation. The readers treat the same kind of text differently, so their
 * tables are not interchangeable: eight digits may lose their alpha or keep it.
 */
import { afterEach, describe, expect, test } from 'vitest'
import { appearance } from '#/store/appearance.ts'
import {
  adjustColorForDarkMode,
  darkModeTextColor,
  isColour,
  parseCssColor,
  parseHexArgbColor,
  parseHexColor,
  readRgbHexColor,
  svgHasFillOrStroke,
  textColourOn,
} from './colours.ts'

// The last six digits count, which drops a leading alpha. Channels are clamped to 0 to 255, and
// `rgba` texts end up black.
test.each([
  ['', '#ffffff'],
  ['#fff', '#ffffff'],
  ['#FF5722', '#ff5722'],
  ['#80FF5722', '#ff5722'],
  ['#f0c', '#ff00cc'],
  ['rgb(300, -5, 20)', '#ff0014'],
  ['rgb(1,2)', '#000000'],
  ['rgba(1,2,3,0.5)', '#000000'],
  ['#开心', ''],
])('the colour text "%s" is read as "%s"', (text, colour) => expect(parseHexColor(text)).toBe(colour))

// The leading 80 moves to the end, where CSS expects alpha.
test.each([
  ['#abc', '#aabbcc'],
  ['#80ff0000', '#ff000080'],
  ['ff5722', '#ff5722'],
  ['red', ''],
])('with alpha first, "%s" is read as "%s"', (text, colour) => expect(parseHexArgbColor(text)).toBe(colour))

// Channels wrap at 256, so 256 becomes 0; an alpha above 1 is divided by ten.
test.each([
  ['rgba(255, 0, 0, 0.5)', 'rgb(255 0 0 / 0.5)'],
  ['rgba(255,0,0)', 'rgb(255 0 0 / 1)'],
  ['rgba(256,0,0,5)', 'rgb(0 0 0 / 0.5)'],
  ['#abc', '#aabbcc'],
])('a title bar shows "%s" as "%s"', (text, colour) => expect(parseCssColor(text)).toBe(colour))

test('every colour that is read can stand in a style list', () => {
  expect([parseHexColor('#f0c'), parseCssColor('rgba(1,2,3)'), 'var(--main)'].every(isColour)).toBe(true)
  expect(['2', 2, '', null].some(isColour)).toBe(false)
})

// Here the first six digits count, so a trailing alpha is dropped, and three digits are too few.
test.each([
  ['#FF4D4F', '#FF4D4F'],
  ['#ff4d4f80', '#ff4d4f'],
  ['#fff', '#ffffff'],
  ['#红色的标签啊', '#ffffff'],
  [null, '#ffffff'],
])('a badge shows "%s" as "%s"', (text, colour) => expect(readRgbHexColor(text)).toBe(colour))

// The brightness of a grey equals its channel: b5 is 181, just above the limit of 180, and b4 is
// exactly on it.
test.each([
  ['#ffffff', 'var(--text)'],
  ['#b5b5b5', 'var(--text)'],
  ['#b4b4b4', '#ffffff'],
  ['#000000', '#ffffff'],
])('on a background of %s a text is %s', (background, colour) =>
  expect(textColourOn(background)).toBe(colour),
)

describe('in the dark', () => {
  // The theme is shared state, and each row below starts by expecting the light result.
  afterEach(() => {
    appearance.isDark = false
  })

  // Pure blue has a brightness of about 29, below the limit of 100, so it gives way; #ff5722 has
  // about 131 and stays.
  test.each([
    ['#333333', '#333333', 'var(--muted)'],
    ['#0000ff', '#0000ff', 'var(--muted)'],
    ['#ff5722', '#ff5722', '#ff5722'],
    ['', 'var(--muted)', 'var(--muted)'],
  ])('a text of the colour "%s" is %s, and %s in the dark', (text, light, dark) => {
    expect(darkModeTextColor(text, 'var(--muted)')).toBe(light)
    appearance.isDark = true
    expect(darkModeTextColor(text, 'var(--muted)')).toBe(dark)
  })

  // Only dark and greyish colours change: #333333 has a brightness of 51, below 80, while #ff5722
  // is saturated and #cccccc is light enough.
  test('an icon takes the colour of the text when it would vanish', () => {
    const colours = ['#333333', '#ff5722', '#cccccc', 'var(--main)']
    expect(colours.map(adjustColorForDarkMode)).toEqual(colours)
    appearance.isDark = true
    expect(colours.map(adjustColorForDarkMode)).toEqual(['var(--text)', '#ff5722', '#cccccc', 'var(--main)'])
  })
})

// One saturated colour is enough, in an attribute or in a style; black does not count.
test.each([
  ['<path fill="#000"/><path fill="none" stroke="currentColor"/><path fill="url(#a)"/>', false],
  ['<path fill="#000"/><path fill="#FF5722"/>', true],
  ['<path stroke="rgb(255, 87, 34)"/>', true],
  ['<path style="opacity: 1; fill: #00a0e9"/>', true],
  ['<path fill="rgb(1, 2)"/><path fill="red"/>', false],
])('%s has colours of its own: %s', (svg, isColoured) => expect(svgHasFillOrStroke(svg)).toBe(isColoured))
