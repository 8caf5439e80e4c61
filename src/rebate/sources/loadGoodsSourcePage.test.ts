/*
 * Pins down what `loadGoodsSourcePage` sends for each list type and what a reply makes of a list.
 * Besides the stored position only the client's `request` is replaced, so list controller,
 * services and address building run as they are. The first two groups mostly compare the address,
 * and a body if there is one, as text; the last feeds in replies and looks at status, items and
 * `hasNext`. Unless a test queues a reply, requests succeed without data, so tests about requests
 * need none of their own.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest'
import { apiClient } from '#/net/http.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { type GoodsSource, loadGoodsSourcePage } from './loadGoodsSourcePage.ts'

// The position that `listMtGoods` sends. It goes out in millionths of a degree, cut off and not
// rounded: 116.4074629 becomes 116407462, where rounding would give 116407463. Any other key reads
// as null.
vi.mock('@capacitor/preferences', () => {
  const stored: Record<string, string> = { longitude: '116.4074629', latitude: '39.9042111' }
  return { Preferences: { get: async ({ key }: { key: string }) => ({ value: stored[key] ?? null }) } }
})

const request = vi.spyOn(apiClient, 'request')
/**
 * Serves the next request only; later ones get the default reply from `beforeEach`.
 */
const answer = (reply: unknown) => request.mockResolvedValueOnce(reply)
const goods = (count: number) => Array.from({ length: count }, () => ({ title: '保温杯' }))
const listOf = (source: GoodsSource) =>
  new PagedListController((page, cursor) => loadGoodsSourcePage(source, page, cursor))

beforeEach(() => {
  // Also drops replies queued by `answer` that a test did not use up; they would serve the next
  // one.
  request.mockReset()
  request.mockResolvedValue({ code: 0, data: null })
})

/**
 * Loads one more page and returns the last request as text: what follows `/app-api` in the
 * address, decoded so that the tables can show Chinese words, then a JSON body if any. Pass a
 * `list` to go on from its last page; by default each call starts a new one.
 */
async function requestOf(source: GoodsSource, list = listOf(source)) {
  await list.loadMore()
  const { path = '', query, body } = request.mock.lastCall?.[0] ?? {}
  const address = decodeURIComponent(apiClient.addressOf(path, query).split('/app-api')[1] ?? '')
  return body ? `${address} ${JSON.stringify(body)}` : address
}

describe('the request of a list type', () => {
  const param = '6'
  const taobao =
    '/tao/goods/list?pageId=1&pageSize=10&cids=6&sort=&inspectedGoods=&brand=0&tchaoshi=0&lowestPrice=0'
  const material = { tbMaterialField: { id: 28_026 } }
  const topic = { mtField: { platform: 1, bizLine: 2, listTopiId: 3 } }

  // Each row has a list type, its `paramMap` and the request expected for page 1. The rows "" and
  // "constructor" check that only names with a loader are found. Words in the map show the
  // halving: "abcde" goes to searchDy as "ab" and "abcdef" to searchIf as "abc", while "null"
  // counts as no word and gives way to the default.
  test.each<[string, GoodsSource['paramMap'], string]>([
    ['listTbGoods', {}, taobao],
    ['aNameOfNobody', {}, taobao],
    ['', {}, taobao],
    ['constructor', {}, taobao],
    ['searchTb', { keyword: '杯' }, '/tao/goods/search?pageNo=1&keyWords=杯&sort='],
    ['listTbMaterial', material, '/tao/union/goods/list?pageNo=1&pageSize=10&materialId=28026'],
    ['listTbGoodsSimilar', { goodsId: 'x7' }, '/tao/goods/similar/list?id=x7'],
    ['listRanking', {}, '/tao/ranking/list?rankType=1&pageId=1&cid=6&pageSize=10'],
    ['listDdq', {}, '/tao/ddq/list?roundTime='],
    ['listBrand', {}, '/tao/brand/list?page=1&cid=6'],
    ['listBrandGoods', {}, '/tao/brand/goods/list?brandId=6&page=1'],
    ['listNine', {}, '/tao/cms/nine/list?pageId=1&pageSize=10&cid=6'],
    ['listPick', {}, '/ku/pick/list?pageId=1&cateId=6'],
    ['listMini', {}, '/ku/mini/list?keyword=&pageId=1&cid=6'],
    ['listCoudan', {}, '/ku/coudan/list?pageId=1&pageSize=10'],
    ['listKuCustom', { item: '1,2', sort: 3 }, '/ku/custom/list?item=1,2&sort=3'],
    ['listJdGoods', { keyword: '杯' }, '/jd/goods/list?pageId=1&keyword=杯&sortName=&sort='],
    ['searchJd', {}, '/jd/goods/list?pageId=1&keyword=&sortName=&sort='],
    ['listJdBrand', {}, '/jd/brand/list?pageId=1'],
    ['listJdNines', {}, '/jd/nines/list?pageId=1'],
    ['listJdRank', {}, '/jd/rank/list?pageId=1&pageSize=10&rankId=6&sortType=1'],
    ['searchPdd', { keyword: '杯' }, '/pdd/goods/list?page=1&keyword=杯&sortType=0&listId=&catId=6'],
    ['searchDy', { keyword: 'abcde' }, '/ku/dy/goods/list?cateId=6&pageId=1&pageSize=20&sort=0&keyword=ab'],
    ['listVipGoods', { keyword: '鞋包' }, '/vip/goods/list?page=1&keyword=鞋包&fieldName=SALES&order=1'],
    ['listVipGoods', {}, '/vip/goods/list?page=1&keyword=美妆&fieldName=SALES&order=1'],
    ['searchVip', {}, '/vip/goods/search {"page":1,"keyword":null,"fieldName":null,"order":null}'],
    ['listIfGoods', { keyword: 'null' }, '/ku/if/goods/list?pageId=1&keyword=美妆&tabName=6'],
    ['searchIf', { keyword: 'abcdef' }, '/ku/if/goods/list?pageId=1&keyword=abc&tabName=6'],
    [
      'listMtGoods',
      topic,
      '/mt/goods/list?platform=1&bizLine=2&listTopiId=3&pageNo=1&pageSize=20&longitude=116407462&latitude=39904211',
    ],
    ['listSelf', {}, '/taoke-self/goods/list?pageNo=1&goodsId=&ids=&platform=6'],
    ['searchTaokeGoods', {}, '/taoke-self/goods/search?pageNo=1&title=&sortField=&sortOrder='],
    ['listMallGoods', {}, '/product/spu/page?pageNo=1&pageSize=10&categoryId=6'],
  ])('%s %j', async (dataType, paramMap, expected) => {
    // The whole text must match, so the order of the parameters and the empty ones count too.
    expect(await requestOf({ dataType, param, paramMap })).toBe(expected)
  })

  // One number after a bar takes the place of `param`; with two, `param` stays in force, here 6.
  test.each([
    ['listJdRank|12', '12'],
    ['listJdRank|12|13', '6'],
  ])('%s asks for rank %s', async (dataType, rankId) => {
    // The closing `&` keeps rank 12 from matching 120.
    expect(await requestOf({ dataType, param })).toContain(`rankId=${rankId}&`)
  })

  test('Douyin without a category asks for all', async () => {
    expect(await requestOf({ dataType: 'searchDy' })).toContain('cateId=0&')
  })
})

describe('a search in the order of a sort code', () => {
  // The keys stand in the order in which they are sent, as the body is compared as text.
  const vip = (fieldName: string, order: number) =>
    `/vip/goods/search ${JSON.stringify({ page: 1, keyword: '杯', fieldName, order })}`

  // Each list type has its sort codes and the request expected for each. Codes 4 and 5 are price
  // up and price down, but platforms word them in their own way: searchPdd sends 3 and 4, searchDy
  // 4 and 3, searchVip 0 and 1. listNine takes no order, so its address stays as it was.
  test.each<[string, Record<number, string>]>([
    [
      'searchTaokeGoods',
      {
        0: '/taoke-self/goods/search?pageNo=1&title=杯&sortField=&sortOrder=',
        2: '/taoke-self/goods/search?pageNo=1&title=杯&sortField=sales&sortOrder=desc',
        4: '/taoke-self/goods/search?pageNo=1&title=杯&sortField=endPrice&sortOrder=asc',
        5: '/taoke-self/goods/search?pageNo=1&title=杯&sortField=endPrice&sortOrder=desc',
        6: '/taoke-self/goods/search?pageNo=1&title=杯&sortField=fee&sortOrder=desc',
        7: '/taoke-self/goods/search?pageNo=1&title=杯&sortField=createTime&sortOrder=desc',
      },
    ],
    [
      'searchTb',
      {
        0: '/tao/goods/search?pageNo=1&keyWords=杯&sort=',
        2: '/tao/goods/search?pageNo=1&keyWords=杯&sort=total_sales_des',
        4: '/tao/goods/search?pageNo=1&keyWords=杯&sort=price_asc',
        5: '/tao/goods/search?pageNo=1&keyWords=杯&sort=price_des',
      },
    ],
    [
      'searchJd',
      {
        0: '/jd/goods/list?pageId=1&keyword=杯&sortName=&sort=',
        2: '/jd/goods/list?pageId=2&keyword=杯&sortName=inOrderCount30Days&sort=desc',
        4: '/jd/goods/list?pageId=1&keyword=杯&sortName=price&sort=asc',
        5: '/jd/goods/list?pageId=1&keyword=杯&sortName=price&sort=desc',
      },
    ],
    [
      'searchPdd',
      {
        0: '/pdd/goods/list?page=1&keyword=杯&sortType=2&listId=&catId=',
        2: '/pdd/goods/list?page=1&keyword=杯&sortType=6&listId=&catId=',
        4: '/pdd/goods/list?page=1&keyword=杯&sortType=3&listId=&catId=',
        5: '/pdd/goods/list?page=1&keyword=杯&sortType=4&listId=&catId=',
      },
    ],
    [
      'searchDy',
      {
        0: '/ku/dy/goods/list?cateId=0&pageId=1&pageSize=20&sort=0&keyword=杯',
        2: '/ku/dy/goods/list?cateId=0&pageId=1&pageSize=20&sort=1&keyword=杯',
        4: '/ku/dy/goods/list?cateId=0&pageId=1&pageSize=20&sort=4&keyword=杯',
        5: '/ku/dy/goods/list?cateId=0&pageId=1&pageSize=20&sort=3&keyword=杯',
      },
    ],
    [
      'searchVip',
      {
        0: vip('COMMISSION_RATE', 1),
        2: vip('SALES', 0),
        4: vip('PRICE', 0),
        5: vip('PRICE', 1),
        6: vip('COMMISSION_RATE', 1),
      },
    ],
    ['searchIf', { 4: '/ku/if/goods/list?pageId=1&keyword=杯&tabName=' }],
    [
      'searchMall',
      {
        0: '/product/spu/page?pageNo=1&pageSize=10&keyword=杯',
        2: '/product/spu/page?pageNo=1&pageSize=10&keyword=杯&sortField=salesCount&sortAsc=false',
        4: '/product/spu/page?pageNo=1&pageSize=10&keyword=杯&sortField=price&sortAsc=true',
        5: '/product/spu/page?pageNo=1&pageSize=10&keyword=杯&sortField=price&sortAsc=false',
        7: '/product/spu/page?pageNo=1&pageSize=10&keyword=杯&sortField=id&sortAsc=false',
      },
    ],
    ['listNine', { 4: '/tao/cms/nine/list?pageId=1&pageSize=10&cid=6' }],
  ])('%s', async (dataType, requests) => {
    const sent: Record<string, string> = {}
    for (const sort of Object.keys(requests).map(Number)) {
      // Here the word stands beside the map and not in it, and searchDy and searchIf send it
      // whole.
      sent[sort] = await requestOf({ dataType, param: 6, paramMap: { sort }, keyword: '杯' })
    }
    expect(sent).toEqual(requests)
  })

  test.each([
    ['searchMt', '/mt/goods/list?searchText=&sortField=&searchId=&pageNo=1&'],
    ['searchMall', '/product/spu/page?pageNo=1&pageSize=10&keyword='],
    ['searchTb', '/tao/goods/search?pageNo=1&keyWords=&sort='],
  ])('with nothing typed, %s still shows the goods of its platform', async (dataType, address) => {
    // No `keyword` is given at all, and yet a request must go out with an empty one.
    expect(await requestOf({ dataType, paramMap: { sort: 0 } })).toContain(address)
  })

  test('a platform without a search has found nothing, and nothing is asked', async () => {
    const list = listOf({ dataType: 'searchDyLife', keyword: '火锅' })
    await list.refresh()
    expect(list.status).toBe('empty')
    // The status alone would not prove it: the default reply also makes an empty list.
    expect(request).not.toHaveBeenCalled()
  })

  test('a broken entry does not cost the other goods', async () => {
    const list = listOf({ dataType: 'listTbGoods' })
    // Three entries, of which null and the text are left out.
    answer({ code: 0, data: { list: [null, ...goods(1), 'x'], total: 3 } })
    await list.refresh()
    expect(list.items).toMatchObject(goods(1))
  })

  test('searchMt goes on from the cursor of the page before, and begins anew without one', async () => {
    const source = { dataType: 'searchMt', paramMap: { sort: 6 }, keyword: '奶茶' }
    // One list for all three requests, as it keeps the page number and the cursor.
    const list = listOf(source)
    answer({ code: 0, data: { list: goods(20), minId: '8821' } })
    expect(await requestOf(source, list)).toContain('?searchText=奶茶&sortField=6&searchId=&pageNo=1&')
    expect(await requestOf(source, list)).toContain('&searchId=8821&pageNo=2&')
    await list.refresh()
    // Read from the call itself, as `requestOf` would load another page.
    expect(request.mock.lastCall?.[0].query).toMatchObject({ searchId: '', pageNo: 1 })
  })
})

describe('what a reply makes of the list', () => {
  // Each row has the data of a reply and the list it makes. With 10 of 25 goods more follow, with
  // 10 of 10 none. A cursor counts even beside a total of 0, but "0" ends the list. A ranking goes
  // by the length of its page before broken entries are left out: null and 9 goods make 10, so it
  // goes on with 9 items, while 9 alone end it.
  test.each<[string, string, unknown, { items: number; hasNext: boolean }]>([
    ['a total', 'listTbGoods', { list: goods(10), total: 25 }, { items: 10, hasNext: true }],
    ['a total in a text', 'listTbGoods', { list: goods(10), total: '25' }, { items: 10, hasNext: true }],
    ['a total that is reached', 'listTbGoods', { list: goods(10), total: 10 }, { items: 10, hasNext: false }],
    ['a cursor', 'searchDy', { list: goods(20), minId: '8821' }, { items: 20, hasNext: true }],
    ['the last cursor', 'searchDy', { list: goods(20), minId: '0' }, { items: 20, hasNext: false }],
    [
      'a cursor beside no total',
      'searchJd',
      { list: goods(20), total: 0, minId: 2 },
      { items: 20, hasNext: true },
    ],
    ['a full ranking', 'listJdRank', { goodsList: [null, ...goods(9)] }, { items: 9, hasNext: true }],
    ['the end of a ranking', 'listJdRank', { list: goods(9) }, { items: 9, hasNext: false }],
    ['neither', 'listJdBrand', { list: goods(10), total: null }, { items: 10, hasNext: false }],
    ['goods of a flash round', 'listDdq', { goodsList: goods(30) }, { items: 30, hasNext: false }],
    [
      'goods one level deeper',
      'listNine',
      { data: { list: goods(10), total: 25 } },
      { items: 10, hasNext: true },
    ],
    [
      'a brand with many goods',
      'listBrandGoods',
      { list: goods(20), total: 20 },
      { items: 20, hasNext: false },
    ],
    ['picked goods', 'listKuCustom', { list: goods(20), total: 90 }, { items: 20, hasNext: false }],
  ])('%s', async (_, dataType, data, { items, hasNext }) => {
    const list = listOf({ dataType })
    answer({ code: 0, data })
    expect(await list.refresh()).toBe(true)
    expect(list).toMatchObject({ status: 'ready', hasNext })
    expect(list.items).toHaveLength(items)
  })

  test('the goods may stand beside the code of the reply', async () => {
    const list = listOf({ dataType: 'listPick' })
    // Here `data` is the array itself, and the cursor lies next to `code`.
    answer({ code: 0, data: goods(20), minId: 2 })
    await list.refresh()
    expect(list.hasNext).toBe(true)
    expect(list.items).toHaveLength(20)
  })

  test.each(['listTbGoods', 'listJdRank', 'listNine', 'listMini', 'searchVip', 'listBrandGoods'])(
    '%s: no reply is a failure, an empty one is an empty list',
    async (dataType) => {
      const list = listOf({ dataType })
      // Not an object with a code, so it counts as a failed request and not as an empty list.
      answer('<html>')
      await list.refresh()
      expect(list.status).toBe('failed')
      // Gets the default reply, a success with null data.
      await list.retry()
      expect(list.status).toBe('empty')
    },
  )
})
