import { expect, type Page, type Route, test } from '@playwright/test'
import { answer, openApp } from './openApp.ts'
import { swipe } from './swipe.ts'

const noPopups = { '/app/activity/list': [] }
const noResultPage = { ...noPopups, '/promotion/diy-page/get': {} }

const wishOf = (route: Route) => Object.fromEntries(new URL(route.request().url()).searchParams)

/** Goods that tell which request has brought them. */
function found(name: string, count = 10, total = count) {
  const list = Array.from({ length: count }, (_, index) => ({
    goodsId: `${name}-${index + 1}`,
    title: `${name}第${index + 1}件`,
    endPrice: 25.5,
    coupon: 3,
    startPrice: 39,
  }))
  return { code: 0, msg: '', data: { list, total } }
}

const shownGoods = (page: Page) => page.getByRole('tabpanel').locator('visible=true')
const platform = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })

async function openSearch(page: Page, replies: Record<string, unknown> = {}, account = 'demo-search') {
  await openApp(page, {
    address: '/search',
    preferences: { agree: 'true', accessToken: account },
    replies: { ...noPopups, ...replies },
  })
  await expect(page.getByText('猜你想搜')).toBeVisible()
}

test('a search begins on the home page and leads to the page that the operator has for it', async ({
  page,
}) => {
  await openApp(page, { replies: noPopups })
  await page.getByRole('button', { name: '搜索', exact: true }).first().tap()
  const field = page.getByRole('textbox')
  await expect(field).toBeFocused()
  await field.pressSequentially('杯')
  await page.getByRole('button', { name: '陶瓷马克杯带盖勺' }).tap()
  await expect(page).toHaveURL(/customDirPage/)
  await expect(
    shownGoods(page)
      .getByText(/陶瓷马克杯带盖勺/)
      .first(),
  ).toBeVisible()
  await page.goBack()
  await expect(page).toHaveURL(/search/)
  await expect(field).toHaveValue('')
})
