/*
 * Checks content blocks that are filled by an operator or a server: pictures over the page,
 * articles with goods, colours in dark mode, and videos. Data is fed in through replaced replies,
 * and the blocks are then viewed in the app itself or in the gallery. The inputs include missing
 * pictures, active markup and unreadable colours, and the checks look at what the browser finally
 * shows.
 */
import { answer, openApp } from './openApp.ts'
import { openGallery } from './openGallery.ts'
import { expect, test } from './test.ts'

test('pictures over the page follow each other, and one that shows once stays away afterwards', async ({
  page,
}) => {
  // `tone` picks the file, which lets the test tell the pictures apart by `src`. Without a
  // `showType` a picture may come back on the next visit.
  const picture = (tone: number, showType?: string) => {
    return { imgUrl: `/pictures/icon/nuts-${tone}.svg`, showType, url: '/listTb' }
  }
  // The middle entry has the text 'null' for its address and must be skipped: closing nuts-1 leads
  // directly to nuts-2.
  const popover = { id: 'Popover', property: { list: [picture(1, 'once'), { imgUrl: 'null' }, picture(2)] } }
  const tabBar = { style: { tabStyle: '7' }, items: [{ text: '首页', url: '/customHomePage' }] }
  const template = { property: { tabBar }, home: { components: [popover] } }
  await openApp(page, { replies: { '/app/activity/list': [], '/promotion/diy-template/used': template } })

  const link = page.getByRole('button', { name: '查看' })
  const shown = link.locator('img')
  const close = page.getByRole('button', { name: '关闭' })
  await expect(shown).toHaveAttribute('src', /nuts-1/)
  await close.tap()
  await expect(shown).toHaveAttribute('src', /nuts-2/)
  await page.goBack()
  await expect(link).toBeHidden()

  await page.reload()
  // Both pictures were dismissed before the reload, but only nuts-1 was marked 'once', so the
  // sequence now begins with nuts-2.
  await expect(shown).toHaveAttribute('src', /nuts-2/)
  await link.tap()
  await expect(page).toHaveURL(/listTb/)
})

test('an article has goods in its text, and nothing of its text runs or leads away', async ({ page }) => {
  // Each piece would leave a trace if it took effect: a title of 1 or 2, hidden paragraphs, links,
  // a playing video, or a layer over the whole page. `{{product:1}}` counts from zero and stands
  // for '茶礼'.
  const content =
    '<p class="hidden">坚果看日期</p>{{product:1}}<p>茶看产区 <a href="https://example.com">官网</a></p>' +
    '<img src="none" onerror="document.title = 1"><script>document.title = 2</script><style>p { display: none }</style>' +
    '<map name="all"><area coords="0,0,99,99" href="https://example.com"></map><video src="none" autoplay></video>' +
    '<div style="position: fixed; inset: 0; z-index: 99"></div>'
  const productList = ['坚果', '茶礼', '车厘子'].map((title) => ({ platform: 'tb', title }))
  await answer(page, '/promotion/article/get', { content, productList })
  await openGallery(page, 'blocks')
  const article = page.getByRole('region', { name: 'Article with goods' })
  // The order matters: '茶礼' stands inside the text where its marker was, and the goods without a
  // marker follow under '相关推荐'.
  await expect(article.getByText(/^(坚果看日期|茶礼|茶看产区 官网|相关推荐|坚果|车厘子)$/)).toHaveText([
    '坚果看日期',
    '茶礼',
    '茶看产区 官网',
    '相关推荐',
    '坚果',
    '车厘子',
  ])
  await expect(article.getByText('坚果看日期')).toBeVisible()
  await expect(article.locator('a, area, [autoplay]')).toHaveCount(0)
  // A trial tap checks that the button could receive the tap, without performing it. The fixed
  // layer from the content would fail this if it still covered the page.
  await page.getByRole('button', { name: '返回' }).tap({ trial: true })
  await expect(page).not.toHaveTitle(/\d/)
})

test('in the dark, colours of the operator give way where nobody could read them', async ({ page }) => {
  await page.emulateMedia({ colorScheme: 'dark' })
  const [picture, textColour] = ['/pictures/icon/nuts-1.svg', '#222222']
  const components = [
    {
      id: 'AppSearchBar',
      property: { barType: 1, text: '页面名称', textColor: textColour, backgroundColor: '#ffffff' },
    },
    { id: 'TitleBar', property: { title: '图上标题', titleColor: textColour, bgImgUrl: picture } },
    { id: 'PromotionArticle', property: { id: 1 } },
  ]
  // The same dark grey comes once as a style and once as a `font` attribute, next to a named
  // colour, a white background and an orange that is readable on dark.
  const content = `<p style="color: ${textColour}">深灰</p><p style="color: black">黑色</p><font color="${textColour}">旧式</font>
    <p style="background: white">白底</p><p style="color: rgb(255, 87, 34)">橙色</p>`
  await openApp(page, {
    address: '/customDirPage?id=9',
    replies: {
      '/app/activity/list': [],
      '/promotion/diy-page/get': { property: { components } },
      '/promotion/article/get': { content },
    },
  })
  for (const text of ['页面名称', '图上标题', '深灰', '黑色', '旧式', '白底']) {
    await expect(page.getByText(text)).toHaveCSS('color', 'rgb(255, 255, 255)')
  }
  // The white background has to go together with the dark text; white letters on it would be
  // unreadable.
  await expect(page.getByText('白底')).toHaveCSS('background-color', 'rgba(0, 0, 0, 0)')
  // Orange stays as given, which shows that colours are judged one by one and not simply all
  // replaced.
  await expect(page.getByText('橙色')).toHaveCSS('color', 'rgb(255, 87, 34)')
})

test('a video plays and pauses with a tap; one that cannot play says so', async ({ page }) => {
  await openGallery(page, 'blocks')
  // `exact` keeps 'Video' from matching the two longer region names below, which contain it.
  const player = (name: string) => page.getByRole('region', { name, exact: true })
  await player('Video').getByRole('button', { name: '播放' }).tap()
  await player('Video').getByRole('button', { name: '暂停' }).tap()
  await expect(player('Video').getByRole('button', { name: '播放' })).toBeVisible()
  for (const name of ['Video that is gone', 'Video without an address']) {
    await expect(player(name).getByRole('img', { name: '视频无法播放' })).toBeVisible()
  }
})
