/*
 * Opens goods pages that are built from an operator's layout and checks what they show when the
 * goods are fully known, hardly known or known from the card alone. The tests open their page
 * through openGoods, which prepares the buyers, the layout and the detail before the app starts,
 * and differ in the data they pass to it.
 */
import { button, goodsPage, pageOf } from './locators.ts'
import { openApp, ownUser } from './openApp.ts'
import { expect, type Page, type Route, test } from './test.ts'

/**
 * Each name is put behind AppDetail, so the empty one gives the component AppDetail itself.
 */
const components = ['Banner', '', 'Coupon', 'Top', 'Desc', 'Shop', 'Image', 'Similar', 'TabBar']
const layout = { components: components.map((name) => ({ id: `AppDetail${name}`, property: {} })) }

/** Goods on a page that has all that the operator can put there. */
async function openGoods(
  page: Page,
  route: string,
  path: string,
  detail: object,
  buyers: unknown = [],
  card = '',
  property = layout,
) {
  // Null makes the request fail, while the default empty list counts as true and is a good reply
  // without buyers.
  await page.route('**/cms-v2/goods-buy-history', (request) =>
    buyers ? request.fulfill({ json: { data: buyers } }) : request.abort(),
  )
  await openApp(page, {
    preferences: ownUser(),
    address: `${route}?goodsId=7&detailId=99${card}`,
    replies: {
      '/promotion/diy-page/get': (request: Route) =>
        request.request().url().includes('id=99')
          ? request.fulfill({ json: { code: 0, data: { id: 99, property } } })
          : request.fallback(),
      [path]: detail,
    },
  })
}

test('a page of the operator shows all that is known of the goods', async ({ page }) => {
  const detail = {
    title: '保温杯',
    img: '/photo',
    banners: ['/photo', '/side'],
    details: ['/story'],
    endPrice: 79,
    coupon: 20,
    cateName: '餐厨',
    cateRank: '0',
    desc: '30 天最低价',
    shopName: '木也旗舰店',
    sellerId: 8,
  }
  const buyers = [{ taobao_user_nick: '省钱小能手' }, { taobao_user_nick: null }]
  await openGoods(page, '/detail', '/tao/goods/detail', detail, buyers)
  const goods = goodsPage(page)
  // The main picture is also the first banner and counts once, hence 1/2. Rank '0' is shown as
  // place 1, and the buyer's name is masked in the middle.
  await expect(goods).toContainText(
    /1\/2省钱\*\*\*能手 刚领券购买了这个商品~¥20立即领券餐厨热销排行榜第 1 名查看30 天最低价木也旗舰店全部商品描述：4.8 {3}卖家：4.8 {3}物流：4.8商品详情展开/,
  )
  await goods.getByRole('button', { name: '商品详情' }).tap()
  await expect(goods.getByRole('img', { name: '商品详情图1' })).toHaveAttribute('src', /story$/)
  await goods.getByText('热销排行榜').tap()
  await expect(pageOf(page, '/listRanking').getByRole('button', { name: '返回' })).toBeVisible()
})

test('the reminder to authorise the platform stands below the bars of the page', async ({ page }) => {
  const components = [{ id: 'AppSearchBar', property: { showRightMenu: true } }, ...layout.components]
  await openGoods(page, '/detail', '/tao/goods/detail', { title: '保温杯' }, [], '', { components })
  const reminder = button(goodsPage(page), '淘宝授权')
  await expect(reminder).toBeVisible()
  // A missing box becomes zeros, and then the comparison of positions would prove little. The
  // check of the height catches that case first.
  const { y, height } = (await goodsPage(page).locator('header').boundingBox()) ?? { y: 0, height: 0 }
  expect(height).toBeGreaterThan(40)
  expect((await reminder.boundingBox())?.y).toBeGreaterThanOrEqual(y + height)
})

test('what is not known of the goods leaves no trace, nor does a list of buyers that fails', async ({
  page,
}) => {
  await openGoods(page, '/detailJD', '/jd/goods/detail', { title: '保温杯', coupon: 0, shopName: null }, null)
  // Either text shows that the part with similar goods has been drawn. Without this wait the
  // checks for absent texts could pass on a page that is still empty.
  await expect(goodsPage(page).getByText('暂无数据').or(goodsPage(page).getByText('热销同款'))).toBeAttached()
  for (const trace of [/¥/, /排行榜/, /描述：/, /商品详情/, /刚领券/]) {
    await expect(goodsPage(page).getByText(trace)).toHaveCount(0)
  }
  await expect(goodsPage(page).getByRole('button', { name: /张图片/ })).toHaveCount(0)
})

test('the rebate that the card showed stays when the detail names none', async ({ page }) => {
  await openGoods(
    page,
    '/detail',
    '/tao/goods/detail',
    { title: '保温杯', shopName: '木也' },
    [],
    '&feePlatform=3.5',
  )
  // The shop's name is only in the detail, so once it is visible the detail has arrived, and the
  // 3.5 from the address must have outlived it.
  await expect(goodsPage(page).getByText('木也', { exact: true })).toBeVisible()
  await expect(goodsPage(page).getByRole('button', { name: '购买返￥3.5' })).toBeVisible()
})
