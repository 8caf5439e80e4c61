/*
 * Checks in a browser how mall components placed on a page are shown: promotion cards, coupons and
 * goods lists. Three of the tests build their own home page through `openHome`, which puts the
 * given components into a template reply; the last opens a page by its address. Card texts are
 * compared as a whole, so the numbers in the replies and the expected strings have to change
 * together. The last two tests are about room: content must hardly move when late replies fill the
 * blocks.
 */
import { layoutShifts } from './layoutShifts.ts'
import { pageOf } from './locators.ts'
import { openApp, ownUser } from './openApp.ts'
import { heldReply } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'

/** A home page with these components. */
function openHome(page: Page, components: object[], replies: Record<string, unknown>) {
  const tabBar = { style: { tabStyle: '7' }, items: [{ text: '首页', url: '/customHomePage' }] }
  const template = { property: { tabBar }, home: { components } }
  // The replies of the caller are spread last, so a test can replace the defaults.
  return openApp(page, {
    preferences: ownUser(),
    replies: { '/app/activity/list': [], '/promotion/diy-template/used': template, ...replies },
  })
}

/**
 * Prices are in cents: 990 is shown as ¥9.90 and 1990 as ¥19.90.
 */
const seckill = { spuId: 100_001, seckillPrice: 990, originPrice: 1990 }

test('promotions show what matters for their kind, and open the goods in the activity', async ({ page }) => {
  const block = (id: string, property = {}) => ({ id, property: { activityIds: [1, 2], ...property } })
  // The reply is the same whatever ids are asked for. If the block without activities showed cards
  // too, `card` would match twice and the strict expectations below would fail.
  await openHome(
    page,
    [
      block('PromotionSeckill', { fields: { stock: { show: true } } }),
      block('PromotionCombination', { layoutType: 'twoCol', btnBuy: { text: '一起买' } }),
      block('PromotionPoint', { layoutType: 'rows', fields: { name: { show: false } } }),
      { id: 'PromotionSeckill', property: { activityIds: [] } },
    ],
    {
      '/promotion/seckill-activity/list-by-ids': [
        { ...seckill, id: 1000011, name: '剩三十件', stock: 30, totalStock: 120, salesCount: 5 },
        { ...seckill, id: 2, name: '不限量', stock: 9, totalStock: 0, salesCount: 12_345 },
      ],
      '/promotion/combination-activity/list-by-ids': [{ id: 3, name: '团购', combinationPrice: 500 }],
      '/promotion/point-activity/list-by-ids': [
        { id: 4, name: '藏着', point: 200, price: 0 },
        { id: 5, name: '藏着', point: 200, price: 990 },
      ],
    },
  )
  const card = (text: string) => page.getByRole('button').filter({ hasText: text })
  // The share comes from the stock, not from `salesCount`: (120 - 30) / 120 is 75%.
  await expect(card('剩三十件')).toHaveText('剩三十件¥9.90¥19.90已抢75%库存30立即秒杀')
  // With a `totalStock` of 0 there is no share to work out, so the sales are shown, 12,345
  // shortened to 1.2万.
  await expect(card('不限量')).toHaveText('不限量¥9.90¥19.90已售1.2万库存9立即秒杀')
  // The reply has neither sales nor a group size, so this also pins what stands in for them: 0
  // sold, groups of 2.
  await expect(card('团购')).toHaveText('团购¥5.00已售02人团一起买')
  await expect(card('200积分')).toHaveText(['200积分立即兑换', '200积分+¥9.90立即兑换'])
  await card('剩三十件').tap()
  const goods = pageOf(page, '/mallGoodsDetailPage')
  await expect(goods.getByText('秒杀').first()).toBeVisible()
})

test('coupons on a page can be taken there, and the next number comes from the server', async ({ page }) => {
  let takeCount = 40
  await openHome(page, [{ id: 'CouponCard', property: { couponIds: [7, 8] } }], {
    '/promotion/coupon-template/list-by-ids': (route: Route) =>
      route.fulfill({
        json: {
          code: 0,
          data: [
            { id: 7, name: '满减', discountPrice: 580, usePrice: 9900, totalCount: 100, takeCount },
            { id: 8, name: '折扣', discountType: 2, discountPercent: 85, totalCount: -1 },
          ],
        },
      }),
    '/promotion/coupon/take': (route: Route) => {
      expect(route.request().postDataJSON()).toEqual({ templateId: 7 })
      // The reply to the taking carries no number. 59 can only show up if the page asks for the
      // list again, where 100 - 41 are left.
      takeCount++
      return route.fulfill({ json: { code: 0 } })
    },
  })
  // 580 cents give ¥5.8, 100 - 40 leave 60, 85 percent is 8.5折, and a `totalCount` of -1 means no
  // limit.
  for (const text of ['¥5.8', '满99元可用', '仅剩 60 张', '8.5折', '不限量']) {
    await expect(page.getByText(text, { exact: true })).toBeVisible()
  }
  await page.getByRole('button', { name: '立即领取' }).first().tap()
  await expect(page.getByText('领取成功')).toBeVisible()
  await expect(page.getByText('仅剩 59 张')).toBeVisible()
})

test('blocks of the mall keep about the room that their cards will take', async ({ page }) => {
  const { release, reply } = heldReply((route) => route.continue())
  await page.route('**/list-by-ids?**', reply)
  const components = [
    { id: 'CouponCard', property: { couponIds: [1, 2, 3] } },
    { id: 'PromotionPoint', property: { activityIds: [1000039], layoutType: 'rows' } },
    { id: 'ProductList', property: { spuIds: [100_066, 100_070], layoutType: 'horizSwiper' } },
    { id: 'TitleBar', property: { title: '下面' } },
  ]
  await openHome(page, components, {})
  // A missing box counts as 0, so the poll below goes on until the title is there and pushed down
  // by the blocks above it.
  const top = async () => (await page.getByText('下面').boundingBox())?.y ?? 0
  await expect.poll(top).toBeGreaterThan(550)
  const before = await top()
  release()
  await expect(page.getByText('立即领取')).toHaveCount(3)
  await expect(page.getByText('立即兑换')).toBeVisible()
  expect(Math.abs((await top()) - before)).toBeLessThan(40)
})

test('nothing moves down when a page with blocks of the mall is opened for the first time', async ({
  page,
}) => {
  await openApp(page, { address: '/customDirPage?id=15' })
  await expect(page.getByText('立即领取')).toHaveCount(3)
  await expect(page.getByText('立即秒杀').first()).toBeVisible()
  expect(await layoutShifts(page)).toBeLessThan(0.05)
})
