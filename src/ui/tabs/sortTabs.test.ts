/*
 * Replays taps on a bar and checks the code after each, including codes that two tabs share.
 */
import { expect, test } from 'vitest'
import { defaultSortTabs, distanceSortTabs, nextSortCode } from './sortTabs.ts'

test.each([
  [distanceSortTabs, '距离 距离 距离', [3, 4, 3]],
  [distanceSortTabs, '人气 人气', [1, 1]],
  [distanceSortTabs, '人气 销量 销量', [1, 2, 1]],
  [distanceSortTabs, '距离 销量', [3, 1]],
  [distanceSortTabs, '价格 人气 价格 价格', [5, 1, 5, 6]],
  [defaultSortTabs, '综合 销量 销量', [0, 2, 2]],
  [defaultSortTabs, '价格 价格 价格', [4, 5, 4]],
  [defaultSortTabs, '价格 综合 价格', [4, 0, 4]],
])('bar %#: tapping %s reports %j', (tabs, taps, reported) => {
  // Carried from tap to tap, as the bars do: "人气" leaves 1, so "销量" then gives 2, and tapped again
  // 1.
  let code = 0
  const codes = taps.split(' ').map((label) => {
    const tab = tabs.find((each) => each.label === label)
    if (tab) code = nextSortCode(tab, code)
    return code
  })
  expect(codes).toEqual(reported)
})
