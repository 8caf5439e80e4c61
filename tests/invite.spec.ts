/*
 * Tests the pages around the invitation code: /koulingPage, where users choose their own,
 * /spreadPage, where they name an inviter, and /sharePage with its posters. The first two post to
 * the same endpoint, so shared tests run over chooseCode and nameInviter, which hold what differs.
 * openPosters serves posters of a single colour, so that a saved picture, read back by
 * readPicture, tells which poster it was. Tests change replies midway with answer, as a server
 * does whose data moves on.
 */
import { readFile } from 'node:fs/promises'
import { allowClipboard, copiedText } from './copiedText.ts'
import { pageOf } from './locators.ts'
import { answer, openAddress, openApp, ownUser } from './openApp.ts'
import { readPicture } from './readPicture.ts'
import { noAnswer, refuse } from './replies.ts'
import { swipe } from './swipe.ts'
import { expect, type Page, type Route, test } from './test.ts'

const chooseCode = {
  address: '/koulingPage',
  hint: '请输入专属邀请码，4-8位，可以输入中文哦',
  success: '修改成功',
  // Both pages send both fields; the one that a page does not set goes out as null.
  body: (code: string) => ({ parentCode: null, changedCode: code }),
}
const nameInviter = {
  address: '/spreadPage',
  hint: '请输入邀请码或者邀请人手机号',
  success: '绑定成功',
  body: (code: string) => ({ parentCode: code, changedCode: null }),
}

/**
 * Takes the handler for the update, as that is the reply in which the tests differ. The canChange
 * in the rules is what lets /koulingPage show its field.
 */
async function openCodePage(page: Page, address: string, onUpdate: (route: Route) => Promise<void>) {
  await openApp(page, {
    preferences: ownUser(),
    address,
    replies: { '/tk/user/codeRemark': { canChange: true }, '/tk/user/update': onUpdate },
  })
}

for (const { address, hint, success, body } of [chooseCode, nameInviter]) {
  test(`a pasted code goes out once from ${address}, and the page closes when the server agrees`, async ({
    page,
  }) => {
    const sent: unknown[] = []
    // Picked by the number of requests so far: an empty message falls back to the page's own text,
    // the second refusal shows the text of the server, and the third reply agrees.
    const replies = [{ code: 1, msg: '' }, { code: 1, msg: '该邀请码已被使用' }, { code: 0 }]
    await openCodePage(page, address, async (route) => {
      sent.push(route.request().postDataJSON())
      await route.fulfill({ json: replies[sent.length - 1] })
    })
    const submit = page.getByRole('button', { name: '提交' })
    await submit.tap()
    await expect(page.getByText('邀请码不能为空')).toBeVisible()
    await page.getByLabel(hint).fill(' 南风2026 ')
    // The second click must send nothing. Otherwise it would use up the next reply, and more than
    // three bodies would be counted at the end.
    await submit.dblclick()
    await expect(page.getByText('操作失败')).toBeVisible()
    await submit.tap()
    await expect(page.getByText('该邀请码已被使用')).toBeVisible()
    await submit.tap()
    await expect(page.getByText(success)).toBeVisible()
    await expect(pageOf(page, address)).toHaveCount(0)
    expect(sent).toEqual(Array(3).fill(body('南风2026')))
  })
}

for (const { address, hint } of [chooseCode, nameInviter]) {
  test(`a code that ${address} has sent without a reply is looked up when it is refused afterwards`, async ({
    page,
  }) => {
    // Without a reply the page cannot know whether its code was stored. The refusal that follows
    // may be due to that very first attempt, so the page has to look up the record and closes when
    // it bears the code out.
    await openCodePage(page, address, noAnswer)
    await answer(page, '/tk/user/code', noAnswer)
    await page.getByLabel(hint).fill('南风2026')
    await page.getByRole('button', { name: '提交' }).tap()
    await expect(page.getByText('网络异常')).toBeVisible()
    await answer(page, '/tk/user/update', refuse('已绑定邀请人'))
    // One record serves both pages: it has an inviter as well as the code that was typed.
    await answer(page, '/tk/user/code', { spreadUid: 5, inviteCode: '南风2026' })
    await page.getByRole('button', { name: '提交' }).tap()
    await expect(pageOf(page, address)).toHaveCount(0)
  })
}

test('of two inviters named without a reply, none passes for the one who counts', async ({ page }) => {
  await openCodePage(page, '/spreadPage', noAnswer)
  await answer(page, '/tk/user/code', noAnswer)
  await page.getByLabel(nameInviter.hint).fill('南风2026')
  await page.getByRole('button', { name: '提交' }).tap()
  await expect(page.getByText('网络异常')).toBeVisible()
  // The record says that there is an inviter, but not which of the two codes led to it. The page
  // must therefore report that one is already bound and not claim success for the second code.
  await answer(page, '/tk/user/code', { spreadUid: 5 })
  await page.getByLabel(nameInviter.hint).fill('北风2026')
  await page.getByRole('button', { name: '提交' }).tap()
  await expect(page.getByText('已绑定邀请人')).toBeVisible()
})

test('who may not choose a code sees the rules and no field; rules that do not load say so', async ({
  page,
}) => {
  // Read anew at each request, so that setting it to false lets the retry succeed. The rules then
  // come without canChange, which leaves the button disabled and the field out.
  let fails = true
  await openApp(page, {
    preferences: ownUser(),
    address: '/koulingPage',
    replies: {
      '/tk/user/codeRemark': (route: Route) =>
        fails ? route.abort() : route.fulfill({ json: { code: 0, data: { remark: '<p>积分满 500</p>' } } }),
    },
  })
  await expect(page.getByText('网络异常')).toBeVisible()
  fails = false
  await page.getByText('点击重试').tap()
  await expect(page.getByText('积分满 500')).toBeVisible()
  await expect(page.getByRole('button', { name: '不符合修改条件' })).toBeDisabled()
  await expect(page.getByLabel(chooseCode.hint)).toHaveCount(0)
})

async function openPosters(page: Page, replies: Record<string, unknown> = {}) {
  await page.route('**/poster/*', (route) => {
    // The last part of the address is used as the fill, so /poster/red yields a red picture.
    const colour = route.request().url().split('/').at(-1)
    const body = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 16"><path fill="${colour}" d="M0 0h9v16H0z"/></svg>`
    return route.fulfill({ contentType: 'image/svg+xml', body })
  })
  await openApp(page, {
    preferences: ownUser(),
    address: '/sharePage',
    replies: {
      '/app/share': {
        share: 'https://example.com/app',
        shareContent: '#title#\n#code#下载 #APPNAME#：#url#',
      },
      '/tk/user/share': ['/poster/red', '/poster/lime', '/poster/blue'],
      '/tk/user/code': { inviteCode: 'NF1280' },
      ...replies,
    },
  })
}

test('the poster in the middle is saved, once for two taps, also without an invitation record', async ({
  page,
}) => {
  let savedCount = 0
  // Counts through the whole test, so a second download caused by either double tap would show in
  // the total at the end.
  page.on('download', () => savedCount++)
  await openPosters(page, { '/tk/user/code': noAnswer })
  const save = async () => {
    // Listening starts before the tap, or a quick download could be missed.
    const download = page.waitForEvent('download')
    await page.getByRole('button', { name: '保存海报' }).dblclick()
    await expect(page.getByText('保存成功')).toBeVisible()
    return readPicture(page, await readFile(await (await download).path()))
  }
  // The list is red, lime, blue. Blue, its last, stands in the middle at first and the swipe
  // brings red, so the row goes round. The code of the picture holds the plain share address, as
  // no invitation could be loaded.
  expect(await save()).toMatchObject({ qrCode: 'https://example.com/app', colour: 'blue' })
  // The first message has to be gone, or the second save would take it for its own.
  await expect(page.getByText('保存成功')).toBeHidden()
  await swipe(page, page.getByRole('img', { name: '二维码' }).last(), -200)
  expect(await save()).toMatchObject({ qrCode: 'https://example.com/app', colour: 'red' })
  expect(savedCount).toBe(2)
})

/** Each runs in the page, and keeps the pictures as they are for a moment when they arrive. */
const arrivals = {
  'the page still holds a grey box for it': () => {
    // The load event of an image does not bubble, but capturing at the document sees it before the
    // image's own listeners do. Stopping it there leaves the page unaware that the picture has
    // arrived.
    const ignore = (event: Event) => event.target instanceof Image && event.stopImmediatePropagation()
    document.addEventListener('load', ignore, true)
  },
  'it fades in on the page': () => {
    // An adopted sheet needs no head element, which may not exist yet when an init script runs. At
    // 1000 seconds the fade hardly leaves its start during the test.
    const sheet = new CSSStyleSheet()
    sheet.replaceSync('[data-fades-in] { animation-duration: 1000s !important }')
    document.adoptedStyleSheets = [sheet]
  },
}

for (const [moment, stayThere] of Object.entries(arrivals)) {
  test(`a poster has its picture while ${moment}`, async ({ page }) => {
    // The function is passed to the browser as source text, so it can use nothing from outside its
    // own body.
    await page.addInitScript(stayThere)
    await openPosters(page)
    const download = page.waitForEvent('download')
    await page.getByRole('button', { name: '保存海报' }).tap()
    expect(await readPicture(page, await readFile(await (await download).path()))).toMatchObject({
      colour: 'blue',
    })
  })
}

test('a poster is shared with the invitation as a text for apps that take no picture', async ({ page }) => {
  await openPosters(page)
  await page.getByRole('button', { name: '分享海报' }).waitFor()
  await allowClipboard(page)
  await page.getByRole('button', { name: '分享海报' }).tap()
  await page.getByRole('button', { name: 'QQ好友' }).tap()
  await expect(page.getByText('复制成功，打开QQ分享')).toBeVisible()
  // The placeholders of shareContent must all be filled in, with the code from the invitation
  // record and the link from the share reply.
  expect(await copiedText(page)).toBe('邀请码：NF1280\n━┉┉┉┉∞┉┉┉┉━\n下载 Vantrel：https://example.com/app')
})

test('posters take a new code, and keep it when it can not be loaded', async ({ page }) => {
  await openPosters(page)
  await expect(page.getByText('NF1280').first()).toBeVisible()
  await openAddress(page, '/koulingPage')
  await page.getByLabel(chooseCode.hint).fill('南风2026')
  // Both replies are changed before the code is submitted, so that whatever the posters load
  // afterwards already has the new code.
  await answer(page, '/tk/user/update', true)
  await answer(page, '/tk/user/code', { inviteCode: '南风2026' })
  await page.getByRole('button', { name: '提交' }).tap()
  await expect(page.getByText('南风2026').first()).toBeVisible()
  await expect(page.getByText('NF1280')).toHaveCount(0)

  // From now on the code cannot be loaded, while the list shrinks to one poster. Finding the new
  // code exactly once after signing in shows that the list was renewed and the known code kept.
  await answer(page, '/tk/user/code', noAnswer)
  await answer(page, '/tk/user/share', ['/poster/red'])
  await openAddress(page, '/signInPage')
  await page.getByRole('button', { name: '立即签到' }).tap()
  await expect(page.getByText('南风2026')).toHaveCount(1)
  await page.goBack()
  await page.getByRole('button', { name: '保存海报' }).tap()
  await expect(page.getByText('保存成功')).toBeVisible()
})

test('posters that do not load say so; one whose picture is missing is not saved', async ({ page }) => {
  await openPosters(page, { '/tk/user/share': noAnswer })
  await expect(page.getByText('网络异常')).toBeVisible()
  await answer(page, '/tk/user/share', ['/poster/red'])
  // Playwright tries the route added last first, so this one overrides the coloured pictures. The
  // retry then gets a list whose poster has no picture, and saving it must fail with a message.
  await page.route('**/poster/*', noAnswer)
  await page.getByText('点击重试').tap()
  await page.getByRole('button', { name: '保存海报' }).tap()
  await expect(page.getByText('保存失败')).toBeVisible()
})
