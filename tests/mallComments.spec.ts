/*
 * Covers writing comments on the articles of an order and reading them in the list of a product.
 * Tests of the form mostly enter through openForm, then address its parts by position with textOf
 * and addPicture, and submit with 发布. Stubbed handlers decide which submissions are refused, or
 * hold a reply on a promise until the test has looked at the state in between. Since an accepted
 * article leaves the form, the positions of those after it move up during a test.
 */
import { pageOf } from './locators.ts'
import { openAddress, openApp, ownUser } from './openApp.ts'
import { expect, type Page, type Route, test } from './test.ts'

/**
 * Order 1 starts with three articles to comment on, one region for each. Waiting for all three
 * makes sure that the positions used by textOf and addPicture are settled before a test types
 * anything.
 */
async function openForm(page: Page, replies = {}) {
  await openApp(page, { preferences: ownUser(), address: '/mallCommentAddPage?id=1', replies })
  await expect(page.getByRole('region')).toHaveCount(3)
}

/**
 * The index counts the boxes that are on the page at the time of use, as locators are resolved
 * anew for every action. After the first article is accepted, the box that was at 2 is found at 1.
 */
const textOf = (page: Page, index: number) => page.getByRole('textbox').nth(index)

async function addPicture(page: Page, index: number) {
  // The wait begins before the tap, because the chooser may open before a later listener would be
  // in place.
  const chooser = page.waitForEvent('filechooser')
  await page.getByRole('button', { name: '上传图片' }).nth(index).tap()
  await (await chooser).setFiles('public/assets/images/logo.svg')
  // This expects a single delete button on the whole page, since a locator that matches several
  // elements fails here. The helper therefore suits the first picture of a page.
  await expect(page.getByRole('button', { name: '删除图片' })).toBeVisible()
}

test('a comment with a picture is written, and read by whoever looks at the goods', async ({ page }) => {
  await openForm(page)
  // The random part lets the list be filtered down to this very comment, whatever else has been
  // written about the same goods.
  const said = `颜色很正 ${crypto.randomUUID()}`
  const form = page.getByRole('region').first()
  await form.getByRole('radiogroup', { name: '商品质量' }).getByRole('radio', { name: '3星' }).tap()
  await expect(form).toContainText('中评')
  await textOf(page, 0).fill(`  ${said}  `)
  await addPicture(page, 0)
  await expect(form.getByRole('button', { name: '删除图片' })).toBeVisible()
  await page.getByRole('button', { name: '发布' }).tap()
  await expect(page.getByText('评价成功')).toBeVisible()
  await expect(pageOf(page, '/mallCommentAddPage')).toHaveCount(0)

  await openAddress(page, '/mallCommentListPage?spuId=100002')
  await page.getByRole('tab', { name: '中评' }).tap()
  const comment = page.getByRole('article').filter({ hasText: said })
  await expect(comment.getByRole('img', { name: '3星' })).toBeVisible()
  await comment.getByRole('button', { name: '查看第1张图片' }).tap()
  await expect(page.getByRole('img', { name: '第1张图片' })).toBeVisible()
})

test('an order asks only for the comments that are still missing', async ({ page }) => {
  await openForm(page)
  // Each round comments on whichever article is first, so the three regions shrink to 2 and then
  // to 1. Opening the address anew shows that the order itself remembers what was done, not just
  // the form.
  for (const missing of [2, 1]) {
    await textOf(page, 0).fill('好用')
    await page.getByRole('button', { name: '发布' }).tap()
    await expect(pageOf(page, '/mallCommentAddPage')).toHaveCount(0)
    await openAddress(page, '/mallCommentAddPage?id=1')
    await expect(page.getByRole('region')).toHaveCount(missing)
  }
})

test('what was accepted is not sent again when another comment was refused', async ({ page }) => {
  const sent: { orderItemId: number; content: string }[] = []
  // The handler refuses the article with this id. Setting it to 0 later matches neither 1 nor 3,
  // the ids that get sent, so the second attempt goes through.
  let refused = 3
  await openForm(page, {
    '/trade/order/item/create-comment': (route: Route) => {
      const comment = route.request().postDataJSON()
      sent.push(comment)
      return route.fulfill({ json: { code: comment.orderItemId === refused ? 1 : 0, msg: '含有敏感词' } })
    },
  })
  const submit = page.getByRole('button', { name: '发布' })
  // With all boxes empty nothing may be sent. The list of sent comments, compared at the end,
  // would show it otherwise.
  await submit.tap()
  await expect(page.getByText('请至少填写一条评价内容')).toBeVisible()
  await textOf(page, 0).fill('好用')
  await textOf(page, 2).fill('一般')
  await submit.tap()
  await expect(page.getByText('含有敏感词')).toBeVisible()
  // Article 1 was accepted and is gone, while 2 and 3 remain. The text typed for article 3 must
  // move along with it from position 2 to position 1.
  await expect(page.getByRole('region')).toHaveCount(2)
  await expect(textOf(page, 1)).toHaveValue('一般')
  refused = 0
  await submit.tap()
  await expect(page.getByText('评价成功')).toBeVisible()
  // Article 1 was sent once; article 3 was sent twice, first refused and then accepted. Article 2
  // stayed empty and was left out both times.
  expect(sent.map(({ orderItemId }) => orderItemId)).toEqual([1, 3, 3])
  expect(sent[0]).toEqual({
    orderItemId: 1,
    descriptionScores: 5,
    benefitScores: 5,
    content: '好用',
    picUrls: [],
    anonymous: false,
  })
})

test('pictures that went along with a comment can be sent again without it', async ({ page }) => {
  let refuses = true
  await openForm(page, {
    '/trade/order/item/create-comment': (route: Route) => {
      // The second article has a picture but no words, so its content is an empty string and it
      // alone is refused. This reply has no msg, and the page falls back on its general message
      // about a partial failure.
      const isRefused = refuses && route.request().postDataJSON().content === ''
      return route.fulfill({ json: { code: isRefused ? 1 : 0 } })
    },
  })
  await textOf(page, 0).fill('好用')
  await addPicture(page, 1)
  const submit = page.getByRole('button', { name: '发布' })
  await submit.tap()
  await expect(page.getByText('部分评价提交失败，请重试')).toBeVisible()
  refuses = false
  await submit.tap()
  await expect(page.getByText('评价成功')).toBeVisible()
})

test('a picture that does not get through can be taken back, and no longer holds up the comment', async ({
  page,
}) => {
  // As long as this promise is open the upload neither succeeds nor fails, which keeps 发布 disabled
  // until the picture is removed.
  const held = Promise.withResolvers<void>()
  await openForm(page, {
    '/infra/file/upload': (route: Route) => held.promise.then(() => route.abort()),
  })
  await addPicture(page, 0)
  const submit = page.getByRole('button', { name: '发布' })
  await expect(submit).toBeDisabled()
  await page.getByRole('button', { name: '删除图片' }).tap()
  await expect(submit).toBeEnabled()
  await textOf(page, 0).fill('好用')
  await submit.tap()
  await expect(page.getByText('评价成功')).toBeVisible()
  // Letting go at the end allows the waiting handler to abort its request instead of hanging
  // beyond the test.
  held.resolve()
})

test('an order that the user does not have has nothing to comment on', async ({ page }) => {
  const address = '/mallCommentAddPage?id=5'
  await openApp(page, { preferences: ownUser(), address, replies: { '/trade/order/get-detail': null } })
  await expect(page.getByText('暂无待评价商品')).toBeVisible()
})

test('a late reply of another tab does not get among the comments', async ({ page }) => {
  const held = Promise.withResolvers<void>()
  // The score comes as the word 'good' instead of a number, and the page has to turn it into five
  // stars.
  const comments = (content: string) => ({ code: 0, data: { list: [{ content, scores: 'good' }], total: 1 } })
  await openApp(page, {
    address: '/mallCommentListPage?spuId=7',
    replies: {
      '/product/comment/page': async (route: Route) => {
        // The tab 差评 asks with type=3 and is answered at once. The request of the tab shown first
        // waits until that answer is on the page.
        if (route.request().url().endsWith('type=3')) return route.fulfill({ json: comments('太差了') })
        await held.promise
        await route.fulfill({ json: comments('全部的评价') })
      },
    },
  })
  await page.getByRole('tab', { name: '差评' }).tap()
  await expect(page.getByText('太差了')).toBeVisible()
  await expect(page.getByRole('img', { name: '5星' })).toBeVisible()
  // The wait is set up before the promise is resolved, so the late response can not slip by
  // unseen. A list given to toHaveText also checks the number of articles, so one comment too many
  // would fail.
  const late = page.waitForResponse('**/product/comment/page?*type=0')
  held.resolve()
  await late
  await expect(page.getByRole('article')).toHaveText([/太差了/])
})
