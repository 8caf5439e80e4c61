/*
 * Takes requests for a refund through the whole application: applying, sending goods back, getting
 * the money, cancelling, and failing on the way. `openReturns` opens a page for a user and returns
 * two handles that work past the page: `shopActs` moves the shop on and `balance` asks the server
 * for the wallet. Both belong to the user of the page, so their effects show up there. Single
 * replies are replaced where a test needs a refusal, a delay or a broken connection.
 */
import { button, pageOf } from './locators.ts'
import { askAs, openAddress, openApp, ownUser, type Start } from './openApp.ts'
import { refuse } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'

/** A user who has bought, sent back and been refused. */
async function openReturns(page: Page, address: string, replies?: Start['replies']) {
  const user = ownUser()
  await openApp(page, { preferences: user, address, replies })
  return {
    /** The shop takes its next step. */
    shopActs: () => page.request.post(`/testing/after-sales/${user.accessToken}`),
    balance: async (): Promise<number> => (await askAs(page, user, '/pay/wallet/get')).balance,
  }
}

async function addPicture(page: Page) {
  // Not awaited yet: the chooser opens with the tap below, so waiting here would never end, and
  // listening after the tap could miss it.
  const chooser = page.waitForEvent('filechooser')
  await button(page, '上传凭证').tap()
  await (await chooser).setFiles('public/assets/images/logo.svg')
}

async function fillIn(page: Page, way: string, reason: string) {
  // `force` skips Playwright's checks whether the radio button itself can be hit.
  await page.getByRole('radio', { name: way }).check({ force: true })
  // The name of the button includes its present value, so this finds it only while no reason is
  // chosen.
  await button(page, '申请原因 请选择申请原因').tap()
  await page.getByRole('radio', { name: reason }).tap()
}

test('an article goes back with a picture, and its money comes into the wallet', async ({ page }) => {
  const { shopActs, balance } = await openReturns(page, '/mallOrderDetailPage?id=3')
  await button(page, '申请售后').first().tap()
  const submit = button(page, '提交')
  await submit.tap()
  await expect(page.getByText('请选择售后类型')).toBeVisible()
  await fillIn(page, '退款退货', '质量问题')
  await page.getByRole('textbox').fill('开不了机')
  await addPicture(page)
  await expect(button(page, '删除图片')).toBeVisible()
  // Listening starts before the tap, or a quick request could slip by.
  const sent = page.waitForRequest('**/after-sale/create')
  await submit.tap()
  // The address of the picture can't be foreseen and the price is needed for the wallet below.
  // What remains is compared as a whole, so an extra field would fail the test.
  const { picUrls, refundPrice, ...application } = (await sent).postDataJSON()
  expect(application).toEqual({
    orderItemId: 5,
    way: 20,
    applyReason: '质量问题',
    applyDescription: '开不了机',
  })
  expect(picUrls).toEqual([expect.stringContaining('http')])
  await expect(page.getByText('申请成功')).toBeVisible()
  const record = page.getByRole('tabpanel', { name: '全部' }).getByRole('article').first()
  await expect(record).toContainText('申请中')

  // Two steps bring the request to the shop's consent; the third, further down, pays the money
  // back.
  await shopActs()
  await shopActs()
  await button(page, '查看详情').first().tap()
  await expect(page.getByText('商家已同意，请填写退货物流信息')).toBeVisible()
  await button(page, '填写退货').tap()
  await button(page, '物流公司 顺丰速运').tap()
  await page.getByRole('radio', { name: '中通快递' }).tap()
  // The locator searches anew at each use, so it now finds the button of the delivery form.
  await submit.tap()
  await expect(page.getByText('请填写物流单号')).toBeVisible()
  await page.getByRole('textbox', { name: '物流单号' }).fill('75012345678')
  await submit.tap()
  await expect(page.getByText('填写退货成功')).toBeVisible()

  // Taken right before the shop's last step: with 5000 in the wallet and a refund of 1200, it must
  // hold 6200 afterwards.
  const before = await balance()
  await shopActs()
  expect(await balance()).toBe(before + refundPrice)
  await button(page, '退货已寄出，等待商家确认收货 查看进度').tap()
  await expect(page.getByRole('listitem').filter({ hasText: '退款已退回您的钱包' })).toBeVisible()
  // The pages close in the reverse order of their opening, each gone before the next step back.
  // Neither form is among them: after three steps the order is in sight again.
  for (const route of ['Log', 'Detail', 'List']) {
    await page.goBack()
    await expect(pageOf(page, `/mallAfterSale${route}Page`)).toHaveCount(0)
  }
  await expect(button(page, '退款中')).toBeInViewport()
})

test('a request that is cancelled is cancelled on every page, one whose cancellation is refused is not', async ({
  page,
}) => {
  // The same request is refused first and let through later, without a new start.
  let refuses = true
  await openReturns(page, '/mallAfterSaleListPage', {
    '/trade/after-sale/cancel': (route: Route) =>
      refuses ? route.fulfill({ json: { code: 1, msg: '商家已发货' } }) : route.fallback(),
  })
  const record = page.getByRole('article', { name: 'r20260523645' })
  await record.getByRole('button', { name: '查看详情' }).tap({ position: { x: 100, y: 80 } })
  const cancel = async () => {
    await pageOf(page, '/mallAfterSaleDetailPage').getByText('取消申请').tap()
    await button(page, '确定').tap()
  }
  await cancel()
  await expect(page.getByText('商家已发货')).toBeVisible()
  // The request is still open, so goods can still be sent back.
  await expect(button(page, '填写退货')).toBeVisible()
  refuses = false
  await cancel()
  await expect(page.getByText('已取消申请')).toBeVisible()
  await expect(button(page, '填写退货')).toHaveCount(0)
  await page.goBack()
  // The list was loaded before the cancellation and must show it all the same.
  await expect(record).toContainText('已取消')
  await page.getByRole('tab', { name: '处理中' }).tap()
  await expect(page.getByRole('tabpanel', { name: '处理中' })).toContainText('暂无数据')
})

test('the form waits for pictures on their way, and a refusal leaves it filled in', async ({ page }) => {
  // Uploads hang until the test resolves this, so the state in between lasts as long as the checks
  // need.
  const held = Promise.withResolvers<void>()
  await openReturns(page, '/mallAfterSaleApplyPage?orderId=3&itemId=5', {
    '/infra/file/upload': (route: Route) => held.promise.then(() => route.fallback()),
    '/trade/after-sale/create': refuse('已过售后期'),
  })
  await fillIn(page, '仅退款', '不想要了')
  await addPicture(page)
  await addPicture(page)
  await expect(button(page, '提交')).toBeDisabled()
  // One of two pictures is removed during its upload. It must not return when the uploads finish:
  // two less one leaves a single address in the request.
  await button(page, '删除图片').first().tap()
  held.resolve()
  const sent = page.waitForRequest('**/after-sale/create')
  await button(page, '提交').tap()
  expect((await sent).postDataJSON().picUrls).toHaveLength(1)
  await expect(page.getByText('已过售后期')).toBeVisible()
  await expect(button(page, '申请原因 不想要了')).toBeVisible()
  await page.getByRole('radio', { name: '退款退货' }).check({ force: true })
  // Reasons belong to a kind of request: changing the kind clears the chosen one.
  await expect(button(page, '申请原因 请选择申请原因')).toBeVisible()
})

test('what has not been sent can only be refunded, and what is not in the order not at all', async ({
  page,
}) => {
  await openReturns(page, '/mallAfterSaleApplyPage?orderId=6&itemId=10')
  // The single choice is the refund without a return.
  await expect(page.getByRole('radio')).toHaveCount(1)
  // Article 11 is not in order 6, so there is a message in place of the form.
  await openAddress(page, '/mallAfterSaleApplyPage?orderId=6&itemId=11')
  await expect(page.getByText('订单中没有该商品')).toBeVisible()
  await expect(button(page, '提交')).toHaveCount(0)
})

test('express companies that did not come can be asked for again', async ({ page }) => {
  let fails = true
  // The connection breaks off, which differs from a reply with an error: the page reports the
  // network and offers a retry.
  await openReturns(page, '/mallAfterSaleReturnDeliveryPage?id=5', {
    '/trade/delivery/express/list': (route: Route) => (fails ? route.abort() : route.fallback()),
  })
  const retry = page.getByText('网络异常，点击重试')
  await expect(retry).toBeVisible()
  await button(page, '提交').tap()
  await expect(page.getByText('暂无快递公司可选')).toBeVisible()
  fails = false
  await retry.tap()
  // After the retry the form has a company chosen without a tap.
  await expect(button(page, '物流公司 顺丰速运')).toBeVisible()
})
