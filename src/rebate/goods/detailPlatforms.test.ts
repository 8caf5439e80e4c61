/*
 * Checks two parts of the platform table: which field of the opened goods gives their id, and
 * which pictures head the page.
 */
import { expect, test } from 'vitest'
import type { GoodsItem } from '#/actions/platforms/goodsIds.ts'
import type { Platform } from '#/services/platforms/platform.ts'
import { detailPlatforms } from './detailPlatforms.ts'

// Several fields are filled in at once to fix their order: on jd the nested 7 wins over A. An
// empty detailList on vip falls through to itemId, and a bare id counts for nothing on idleFish.
test.each<[Platform, GoodsItem, string]>([
  ['tb', { goodsId: 'A', goodsSign: 'B' }, 'B'],
  ['tb', { itemId: 123 }, '123'],
  ['jd', { goodsId: 'A', goodsInfo: { productId: 7 } }, '7'],
  ['pdd', { productId: 'A', goods_sign: 'B' }, 'B'],
  ['dy', { item_id: 'A', itemid: 'B' }, 'B'],
  ['vip', { goodsId: 'A', detailList: [{ goodsId: 'B' }] }, 'B'],
  ['vip', { detailList: [], itemId: 'C' }, 'C'],
  ['idleFish', { productId: 123 }, '123'],
  ['idleFish', { id: 123 }, ''],
])('on %s the goods %j have the id "%s"', (platform, goods, id) =>
  expect(detailPlatforms[platform].goodsIdOf(goods)).toBe(id),
)

const platforms = Object.keys(detailPlatforms) as Platform[]

// The record's own id, 5, must not be taken for that of the goods.
test.each(platforms)('favourites and footprints of %s open', (platform) =>
  expect(detailPlatforms[platform].goodsIdOf({ id: 5, originalProductId: 'A' })).toBe('A'),
)

// On dy one banner is kept, but of two the first is dropped, as it repeats M.
test.each<[Platform, string[], string[]]>([
  ['tb', ['A'], ['M', 'A']],
  ['pdd', ['A', 'B'], ['A', 'B']],
  ['vip', [], ['M']],
  ['dy', ['A'], ['M', 'A']],
  ['dy', ['A', 'B'], ['M', 'B']],
])('on %s the main picture M and the banners %j make %j', (platform, banners, pictures) =>
  expect(detailPlatforms[platform].pictures('M', banners)).toEqual(pictures),
)
