/*
 * Checks how a template turns into a bar: when there is none, what values of the wrong type
 * become, whose colours win in each theme, and how the glyphs shift with the number of tabs.
 */
import { expect, test } from 'vitest'
import { pillGlyph } from './BuildPillTabBar.tsx'
import { readTabBar, tabBarColours } from './tabBar.ts'

test('a template without a usable list of tabs has no bar', () => {
  for (const items of [undefined, [], 'none' as never]) {
    expect(readTabBar({ property: { tabBar: { items } } })).toBeUndefined()
  }
  // One empty object already counts as a tab, so a bar exists, and with no style its code falls
  // back to '7'.
  expect(readTabBar({ property: { tabBar: { items: [{}] } } })?.tabStyle).toBe('7')
})

test('whatever is no text leaves its place in the bar empty', () => {
  const items = [{ text: '首页', url: null, iconUrl: 7, activeIconUrl: {} }, null] as never
  const style = { tabStyle: 6, bgColor: 7, color: {}, activeColor: null } as never
  const bar = readTabBar({ property: { tabBar: { style, items } } })
  expect(bar?.tabStyle).toBe('6')
  expect(bar?.items).toEqual([
    { text: '首页', url: '', iconUrl: '7', activeIconUrl: '' },
    { text: '', url: '', iconUrl: '', activeIconUrl: '' },
  ])
  expect(tabBarColours(style, false)).toMatchObject({ '--tab-active': 'var(--main)' })
})

test('the operator colours the bar, in the dark only the chosen tab', () => {
  const style = { bgColor: '', color: '#8a8a8a', activeColor: '#00F' }
  // The order follows the keys that `tabBarColours` returns: background, item, active. The short
  // '#00F' comes out as '#0000ff'.
  expect(Object.values(tabBarColours(style, false))).toEqual(['transparent', '#8a8a8a', '#0000ff'])
  expect(Object.values(tabBarColours(style, true))).toEqual(['var(--surface)', 'var(--muted)', '#0000ff'])
})

test('a pill bar of four has no bag', () => {
  const glyphs = (count: number) => Array.from({ length: count }, (_, index) => pillGlyph(index, count))
  expect(glyphs(4)).toEqual(['house', 'squares', 'orderForm', 'person'])
  expect(glyphs(6)).toEqual(['house', 'squares', 'bag', 'orderForm', 'person', 'dotCircle'])
})
