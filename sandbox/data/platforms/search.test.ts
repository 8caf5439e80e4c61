/*
 * Checks searches on the shelves of all platforms: common words find something everywhere, exact
 * matches come without strangers, and a full title leads to its goods and others of their kind.
 */
import { expect, test } from 'vitest'
import { findGoods, type Platform, shelfOf } from './goods.ts'
import { guessedWords, hotWords, suggestWords } from './search.ts'

const platforms: Platform[] = ['tb', 'jd', 'pdd', 'dy', 'vip', 'idleFish', 'mall']

const foundFor = (keyword: string) =>
  platforms.filter((platform) => findGoods(platform, { keyword }).length > 0)

test.each([...hotWords, ...guessedWords, '女 连衣裙', '苹果手机', '【北岸】65w 快充', ...suggestWords('杯')])(
  'every platform has something for %s',
  (keyword) => expect(foundFor(keyword)).toEqual(platforms),
)

test('goods that have all that was typed come alone', () => {
  const titles = findGoods('tb', { keyword: '保温杯 儿童' }).map(({ title }) => title)
  expect(titles.filter((title) => !/保温杯/.test(String(title)))).toEqual([])
  // Text that matches nothing must give an empty list, not the whole shelf.
  expect(foundFor('qqqq')).toEqual([])
})

test.each(platforms)('a whole title finds it and more goods of its kind on %s', (platform) => {
  for (const { title, kind } of shelfOf(platform).slice(0, 20)) {
    // The goods themselves must come first, and whatever fills up the list must share their kind.
    const found = findGoods(platform, { keyword: title })
    expect(found[0]).toMatchObject({ title })
    expect(found.length).toBeGreaterThan(5)
    expect(new Set(found.map((goods) => goods.kind))).toEqual(new Set([kind]))
  }
})
