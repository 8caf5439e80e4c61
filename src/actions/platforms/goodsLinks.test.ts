/*
 * Checks which path and which id a platform's goods are asked with, and how replies of different
 * shapes turn into one set of links. `request` of the HTTP client is a spy that the tests share,
 * so no test reaches a server: each one sets a reply, calls the fetching or converting function
 * and compares what comes back, some also what was sent.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { apiClient } from '#/net/http.ts'
import { convertGoodsLinkByPlatform } from './convertGoodsLinkByPlatform.ts'
import { fetchGoodsByPlatform, fetchGoodsDetail } from './fetchGoodsByPlatform.ts'
import { type GoodsItem, withGoodsId } from './goodsIds.ts'

const request = vi.spyOn(apiClient, 'request')
/**
 * A request carries its values in `query` or in `body`; taking whichever is there lets one
 * comparison serve both kinds.
 */
const sent = () => request.mock.calls.map(([{ path, query, body }]) => [path, query ?? body])

// `void` matters: Vitest runs a function returned from `beforeEach` as a cleanup, and `mockReset`
// returns the mock itself.
beforeEach(() => void request.mockReset())

/** Answers every request with the same reply. */
function answerWith(reply: object) {
  request.mockResolvedValue({ code: 0, ...reply })
}

// The first key with a value wins. With `goodsSign: null` the search goes on to `itemId`, and 7 is
// sent as the text "7"; JD doesn't look at `goodsSign`, so `skuId` 100 counts there.
test.each<[GoodsItem, string, string]>([
  [{ platform: 'tb', goodsSign: 'A', itemId: 'B' }, '/tao/goods/detail', 'A'],
  [{ platform: 'tb', goodsSign: null, itemId: 7 }, '/tao/goods/detail', '7'],
  [{ platform: 'jd', skuId: 100, goodsSign: 'A' }, '/jd/goods/detail', '100'],
  [{ platform: 'pdd', goods_sign: 'A' }, '/pdd/goods/detail', 'A'],
  [{ platform: 'dy', product_id: 'A', productId: 'B' }, '/ku/dy/goods/detail', 'A'],
  [{ platform: 'vip', goodsId: 'A' }, '/vip/goods/detail', 'A'],
  [{ platform: 'idleFish', item_id: 'A' }, '/ku/if/goods/detail', 'A'],
])('the detail of %j comes from %s under the id %s', async (goods, path, goodsId) => {
  answerWith({ data: { title: '保温杯' } })
  expect(await fetchGoodsByPlatform(goods)).toMatchObject({ title: '保温杯' })
  expect(sent()).toEqual([[path, { goodsId }]])
})

// The JD goods carry only a key that JD doesn't read, so their id is ""; the other two have an id
// but no platform with a detail path.
test.each<GoodsItem>([
  { platform: 'jd', goodsSign: 'A' },
  { platform: 'mt', goodsId: 'A' },
  { goodsId: 'A' },
])('%j has no detail, and nothing is asked', async (goods) => {
  expect(await fetchGoodsByPlatform(goods)).toEqual({})
  expect(request).not.toHaveBeenCalled()
})

// The id is split at "-" and the second piece taken: "a-b-c" gives "b". "abc" has no second piece
// and stands for itself.
test.each([
  ['a-b-c', 'b'],
  ['abc', 'abc'],
])('the Taobao id %s has the suffix %s', (goodsId, suffixGoodsId) => {
  const goods = { platform: 'tb', itemId: goodsId }
  expect(withGoodsId(goods)).toEqual({ ...goods, goodsId, suffixGoodsId })
})

// The same field can mean different things: `link` is the long link for Taobao, the short one for
// Pinduoduo and the deep one for vip, whose reply also sits under `word` instead of `data`.
test.each<[GoodsItem, object, object]>([
  [
    { platform: 'tb', goodsId: 'A' },
    { data: { link: 'long', shortUrl: 'short', longTpwd: 'word' } },
    { klUrl: 'word', link: 'long', shortUrl: 'short', longTpwd: 'word' },
  ],
  [
    { platform: 'pdd', goodsId: 'A' },
    { data: { link: 'short', longLink: 'long', wechatId: 'gh_7', wechatPath: 'page' } },
    { klUrl: 'short', link: 'long', shortUrl: 'short', wechatId: 'gh_7', wechatPath: 'page' },
  ],
  [
    { platform: 'dy', goodsId: 'A' },
    { data: { tpwd: 'word', link: 'short', longLink: 'deep' } },
    { klUrl: 'word', link: '', shortUrl: 'short', deepUrl: 'deep' },
  ],
  [
    { platform: 'vip', destUrl: 'A' },
    { word: { link: 'deep', longLink: 'long', url: 'short', wechatPath: 'page' } },
    { klUrl: '', link: 'long', shortUrl: 'short', deepUrl: 'deep', wechatPath: 'page' },
  ],
  [
    { platform: 'idleFish', goodsId: 'A' },
    { data: { tpwd: 'word', shortUrl: 'short', deeplink: 'deep' } },
    { klUrl: 'word', link: 'short', shortUrl: 'short', deepUrl: 'deep' },
  ],
  [{ platform: 'mt', goodsId: 'A' }, { data: { link: 'long' } }, {}],
])('the links of %j are read from %j', async (goods, reply, links) => {
  answerWith(reply)
  expect(await convertGoodsLinkByPlatform(goods)).toMatchObject(links)
})

test('the long link of JD is sent percent-encoded to be shortened', async () => {
  // One reply serves both requests: `link` is read from the first and `short_url` from the second.
  answerWith({ data: { link: 'https://jd.com/?a=1&b=2', short_url: 'short' } })
  const links = await convertGoodsLinkByPlatform({ platform: 'jd', itemId: 'A', couponLink: 'coupon' })
  expect(links).toEqual({ klUrl: '', link: 'https://jd.com/?a=1&b=2', shortUrl: 'short' })
  expect(sent()).toEqual([
    ['/jd/goods/word', { goodsId: 'A', couponLink: 'coupon' }],
    ['/ku/shortLink', { link: 'https%3A%2F%2Fjd.com%2F%3Fa%3D1%26b%3D2' }],
  ])
})

// Code 404 becomes an empty object, while 401 has to reach the caller as a failure with its code.
test('goods are gone when the server does not find them, not when it does not know the user', async () => {
  request.mockResolvedValue({ code: 404, msg: '商品不存在' })
  expect(await fetchGoodsDetail('vip', 'A')).toEqual({})
  request.mockResolvedValue({ code: 401, msg: '账号未登录' })
  await expect(fetchGoodsDetail('vip', 'A')).rejects.toMatchObject({ code: 401 })
})
