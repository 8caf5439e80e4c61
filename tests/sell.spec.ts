import { readFile } from 'node:fs/promises'
import { allowClipboard, copiedText } from './copiedText.ts'
import { answer, openApp, ownUser } from './openApp.ts'
import { readPicture } from './readPicture.ts'
import { noAnswer } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'

const shortLink = 'https://example.com/s/1'
const share = {
  share: 'https://example.com/app',
  shareContent: '#title#\n#pwdStart#\n复制 #pwd#\n#pwdEnd#\n下单 #shortUrl# #code#',
  shareGoods: 'https://example.com/goods',
}
const goods = {
  platform: 'dy',
  title: '羽绒服',
  img: '/photo',
  shortUrl: 'https://v.example.com/1',
  klUrl: '口令',
}

async function openSellPage(page: Page, replies: Record<string, unknown> = {}) {
  await page.route('**/photo', (route) =>
    route.fulfill({
      contentType: 'image/svg+xml',
      body: '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><path fill="red" d="M0 0h9v9H0z"/></svg>',
    }),
  )
  await openApp(page, {
    preferences: ownUser(),
    address: `/sellPage?${new URLSearchParams(goods)}`,
    replies: {
      '/app/share': share,
      '/tk/user/code': { inviteCode: 'NF1280' },
      '/ku/shortLink': { short_url: shortLink },
      ...replies,
    },
  })
}

async function savedPoster(page: Page) {
  const download = page.waitForEvent('download')
  await page.getByRole('button', { name: '保存图片' }).tap()
  const file = await readFile(await (await download).path())
  await expect(page.getByText('保存成功')).toBeVisible()
  return readPicture(page, file)
}

test('friends get to the goods with the QR code of a saved poster, also when its photo is missing', async ({
  page,
}) => {
  const links: (string | null)[] = []
  await openSellPage(page, {
    '/ku/shortLink': (route: Route) => {
      links.push(new URL(route.request().url()).searchParams.get('link'))
      return route.fulfill({ json: { code: 0, data: { short_url: shortLink } } })
    },
  })
  await expect(page.getByRole('img', { name: '二维码' })).toBeVisible()
  const whole = await savedPoster(page)
  expect(whole.qrCode).toBe(shortLink)
  expect(links.map((link) => decodeURIComponent(link ?? ''))).toEqual([
    expect.stringMatching(/^https:\/\/example.com\/goods\?logo=dy.png&t=羽绒服&.*&pwd=口令&v=TkYxMjgw&$/),
  ])
  await page.route('**/photo', noAnswer)
  const rest = await savedPoster(page)
  expect(rest.qrCode).toBe(shortLink)
  expect(rest.height).toBeLessThan(whole.height - 400)
})

test('goods are shared with a picture and with words for apps that take none', async ({ page }) => {
  await openSellPage(page, { '/app/share': { ...share, shareGoods: '' } })
  await expect(page.getByText('羽绒服')).toBeVisible()
  await allowClipboard(page)
  await page.getByRole('button', { name: '分享好货' }).tap()
  await page.getByRole('button', { name: 'QQ好友' }).tap()
  await expect(page.getByText('复制成功，打开QQ分享')).toBeVisible()
  expect(await copiedText(page)).toBe('羽绒服\n复制 口令\n下单 https://v.example.com/1 NF1280')
  // The operator has no page to which it could lead.
  await expect(page.getByRole('img', { name: '二维码' })).toHaveCount(0)
})

test('what friends need and has not come is asked for again before a poster is saved', async ({ page }) => {
  await openSellPage(page, { '/app/share': noAnswer })
  await expect(page.getByText('网络异常')).toBeInViewport()
  await answer(page, '/app/share', share)
  expect((await savedPoster(page)).qrCode).toBe(shortLink)
})
