/*
 * Runs the application as built for the phone in Chromium, with the phone's plugins played by the
 * tests. `buildForPhone` runs before the tests; `openPhone` then starts the application with the
 * plugins it is given, whose methods are plain functions returning the phone's answer. Where a
 * test is about what the phone is asked to do, these functions note their calls in an array that
 * is checked at the end. Other tests follow requests to the server or read what appears on the
 * page.
 */
import { requireChromium } from '../scripts/chromium.ts'
import { buildForPhone, openPhone, sendFromPhone } from './androidPhone.ts'
import { enlargeLetters } from './enlargeLetters.ts'
import { pageOf } from './locators.ts'
import { openAddress, ownUser } from './openApp.ts'
import { applicationPort } from './ports.ts'
import { readPicture } from './readPicture.ts'
import { noAnswer } from './replies.ts'
import { expect, type Page, test } from './test.ts'

// A phone's web view loads nothing over https that is asked for without.
const args = ['--disable-features=AutoupgradeMixedContent']
// Chromium would by itself turn insecure picture addresses on a secure page into https, and hide
// whether the application does so.
test.use({ launchOptions: { executablePath: requireChromium(), args } })
// The tests run one after another in one worker, so parallel workers do not each make the build.
test.describe.configure({ mode: 'default' })
test.beforeAll(buildForPhone)
// A route may still be at work when its test ends; its late errors must not fail the test.
test.afterEach(({ page }) => page.unrouteAll({ behavior: 'ignoreErrors' }))

test('the phone reaches a server that allows no other origins', async ({ page }) => {
  const value = 'https://item.m.jd.com/product/100012.html'
  // The link already lies in the clipboard when the application starts. The dialog shows what was
  // found for it, for which the server must have answered.
  const Clipboard = { read: () => ({ value, type: 'text/plain' }), write: () => ({}) }
  await openPhone(page, { Clipboard })
  await expect(page.getByRole('dialog', { name: '已为您找到' })).toBeVisible()
})

test('no script, style sheet or page of others gets into the application', async ({ page }) => {
  await openPhone(page)
  const refused = await page.evaluate(() => {
    const { promise, resolve } = Promise.withResolvers<string[]>()
    const directives: string[] = []
    // The listener is in place before the elements are added, so no violation is missed.
    document.addEventListener('securitypolicyviolation', ({ effectiveDirective }) => {
      // `push` returns the new length, so the third violation ends the wait. They are sorted
      // because their order is not fixed.
      if (directives.push(effectiveDirective) === 3) resolve(directives.toSorted())
    })
    const address = 'https://shop.example/'
    document.body.append(
      Object.assign(document.createElement('script'), { src: address }),
      Object.assign(document.createElement('link'), { rel: 'stylesheet', href: address }),
      Object.assign(document.createElement('iframe'), { src: address }),
    )
    // `evaluate` waits for this promise: if one element were let in, the test would run out of
    // time and not pass.
    return promise
  })
  expect(refused).toEqual(['frame-src', 'script-src-elem', 'style-src-elem'])
})

test('pictures in the texts of the operator come from his server, our own from the phone', async ({
  page,
}) => {
  await openPhone(page)
  await openAddress(page, '/customDirPage?id=12')
  const picture = page.locator('.html-block img').first()
  // A path without a host would lead into the phone's own files, so the address must name the
  // server and its port.
  await expect(picture).toHaveAttribute('src', new RegExp(`^http://localhost:${applicationPort}/pictures/`))
  await openAddress(page, '/customDirPage?id=3')
  await expect(page.getByRole('tab', { name: '闲鱼' }).locator('img')).toHaveAttribute('src', /^\/assets/)
})

test('a picture that the user has chosen reaches the server and comes back from there', async ({ page }) => {
  // The phone's storage is played from this object: a missing key gives null, and `set` keeps
  // nothing, so the user stays as given here.
  const preferences: Record<string, string> = ownUser()
  const chosen = { webPath: 'https://localhost/assets/images/logo.svg' }
  await openPhone(page, {
    Camera: { chooseFromGallery: () => ({ results: [chosen] }) },
    Preferences: { get: ({ key = '' }) => ({ value: preferences[key] ?? null }), set: () => ({}) },
  })
  await openAddress(page, '/personalPage')
  const avatar = page.getByRole('button', { name: '头像' })
  await avatar.tap()
  await page.getByRole('button', { name: '相册' }).tap()
  await page.getByRole('button', { name: '完成' }).tap()
  // The chosen file had an address on the phone; this one shows that the picture now comes from
  // the server.
  await expect(avatar.locator('img')).toHaveAttribute('src', /infra\/file/)
})

test("who does not let the application take photos is led to the phone's settings", async ({ page }) => {
  const kept: Record<string, string> = ownUser()
  const opened: unknown[] = []
  await openPhone(page, {
    Camera: { requestPermissions: () => ({ camera: 'denied', photos: 'granted' }) },
    NativeSettings: {
      openAndroid: ({ option }) => {
        opened.push(option)
        return { status: true }
      },
    },
    Preferences: { get: ({ key = '' }) => ({ value: kept[key] ?? null }), set: () => ({}) },
  })
  await openAddress(page, '/personalPage')
  await page.getByRole('button', { name: '头像' }).tap()
  await page.getByRole('button', { name: '拍照' }).tap()
  await page.getByRole('button', { name: '去开启' }).tap()
  // The call follows the tap with a delay, so the array is polled until it holds the one expected
  // entry.
  await expect.poll(() => opened).toEqual(['application_details'])
})

// The same steps run with both answers of the phone; `as const` keeps the exact words, so that
// each answer stays paired with its message.
for (const [photos, outcome] of [
  ['granted', '保存成功'],
  ['denied', '保存失败'],
] as const) {
  test(`where pictures are guarded, the user learns what for before the phone asks: ${photos}`, async ({
    page,
  }) => {
    const kept: Record<string, string> = ownUser()
    // `push` returns the new length, so `> 0` notes the option and gives the status `true` in one
    // expression.
    const opened: unknown[] = []
    await openPhone(page, {
      Device: { getInfo: () => ({ manufacturer: 'HUAWEI' }) },
      Camera: {
        // The permission is still open, so the application has to explain itself before the
        // phone's own question.
        checkPermissions: () => ({ photos: 'prompt' }),
        requestPermissions: () => ({ photos }),
        chooseFromGallery: () => ({ results: [{ webPath: 'https://localhost/assets/images/logo.svg' }] }),
      },
      Media: { getAlbumsPath: () => ({ path: '' }), createAlbum: () => ({}), savePhoto: () => ({}) },
      NativeSettings: { openAndroid: ({ option }) => ({ status: opened.push(option) > 0 }) },
      Preferences: { get: ({ key = '' }) => ({ value: kept[key] ?? null }), set: () => ({}) },
    })
    await expect(pageOf(page, '/index')).toBeVisible()
    await openAddress(page, '/sharePage')
    await page.getByRole('button', { name: '保存海报' }).tap()
    // This text speaks of pictures alone; the one for the avatar further down also names the
    // camera.
    await expect(page.getByText('你没有开启相册权限，开启后可用于上传头像和证件照片，保存海报')).toBeVisible()
    await page.getByRole('button', { name: '去开启' }).tap()
    await expect(page.getByText(outcome)).toBeVisible()

    await openAddress(page, '/personalPage')
    await page.getByRole('button', { name: '头像' }).tap()
    await page.getByRole('button', { name: '相册' }).tap()
    await expect(
      page.getByText('你没有开启相册和相机权限，开启后可用于上传头像和证件照片，保存海报'),
    ).toBeVisible()
    await page.getByRole('button', { name: '去开启' }).tap()
    // Once granted, the chosen picture can be confirmed. Refused, the poster and the avatar have
    // each led to the settings, hence two entries.
    if (photos === 'granted') await expect(page.getByRole('button', { name: '完成' })).toBeVisible()
    else await expect.poll(() => opened).toEqual(Array(2).fill('application_details'))
  })
}

test('letters grow by 130 % at most, whatever the phone is set to', async ({ page }) => {
  await enlargeLetters(page, 200)
  const zooms: unknown[] = []
  await openPhone(page, { TextZoom: { set: ({ value }) => ({ count: zooms.push(value) }) } })
  // The phone asks for 200 %, a factor of 2, which is cut to 1.3. One entry means it was set once.
  await expect.poll(() => zooms).toEqual([1.3])
  // The page gets the same factor, so that its styles can reckon with the larger letters.
  await expect(page.locator('html')).toHaveCSS('--letter-scale', '1.3')
})

test('long numbers keep their digits in the reply to a request with a body', async ({ page }) => {
  // The number has 19 digits, and JavaScript is exact only up to 9007199254740991. The reply is
  // kept as text, or the test itself would round it.
  const reply =
    '{"status":200,"headers":{"Content-Type":"application/json"},"data":{"orderId":6918217245379453893}}'
  await openPhone(page, { CapacitorHttp: { request: () => reply } })
  const text = await page.evaluate(async () => {
    const request = new XMLHttpRequest()
    request.open('POST', 'https://shop.example/order')
    request.send('{}')
    // Listening after `send` is early enough: the event can't fire before this function gives up
    // control.
    await new Promise((resolve) => request.addEventListener('load', resolve))
    return request.responseText
  })
  // The number arrives in quotes, so parsing it later leaves all its digits.
  expect(text).toBe('{"orderId":"6918217245379453893"}')
})

test('a poster takes in pictures of the server and lies in the gallery then', async ({ page }) => {
  const saved: Record<string, string>[] = []
  const kept: Record<string, string> = ownUser()
  await openPhone(page, {
    Preferences: { get: ({ key = '' }) => ({ value: kept[key] ?? null }), set: () => ({}) },
    Media: {
      getAlbumsPath: () => ({ path: '/media' }),
      createAlbum: () => ({}),
      savePhoto: (photo) => {
        saved.push(photo)
        return {}
      },
    },
  })
  // The start has to be over before another address is opened.
  await expect(pageOf(page, '/index')).toBeVisible()
  await openAddress(page, '/sharePage')
  await page.getByRole('button', { name: '保存海报' }).tap()
  await expect(page.getByText('保存成功')).toBeVisible()
  // Exactly one picture is saved, in the album whose identifier is the path above followed by the
  // album's name.
  expect(saved).toEqual([expect.objectContaining({ albumIdentifier: '/media/Vantrel' })])
  // The path is a data address: what follows the comma is the picture in base64.
  const picture = Buffer.from(saved[0]?.path?.split(',')[1] ?? '', 'base64')
  const { qrCode, colour } = await readPicture(page, picture)
  // The code on the poster leads to the server of this test, and the colour shows that the
  // server's picture was drawn in.
  expect([new URL(qrCode).port, colour]).toEqual([String(applicationPort), 'red'])
})

test('a picture whose address is not secure is loaded over https, also for a poster', async ({ page }) => {
  const address = 'http://pictures.example/poster.svg'
  const answers: Record<string, { contentType?: string; body: string }> = {
    [`http://localhost:${applicationPort}/app-api/tk/user/share`]: {
      body: JSON.stringify({ code: 0, data: [address] }),
    },
    [address.replace('http', 'https')]: {
      contentType: 'image/svg+xml',
      body: '<svg xmlns="http://www.w3.org/2000/svg" width="300" height="500"/>',
    },
  }
  const kept: Record<string, string> = ownUser()
  await openPhone(page, {
    Preferences: { get: ({ key = '' }) => ({ value: kept[key] ?? null }), set: () => ({}) },
    Media: { getAlbumsPath: () => ({ path: '' }), createAlbum: () => ({}), savePhoto: () => ({}) },
  })
  // A request may carry the wanted address in its parameter `u` or be that address itself; both
  // forms find the same answer.
  const askedFor = (url: URL) => url.searchParams.get('u') ?? url.href
  await page.route(
    (url) => askedFor(url) in answers,
    (route) => route.fulfill(answers[askedFor(new URL(route.request().url()))]),
  )
  await expect(pageOf(page, '/index')).toBeVisible()
  await openAddress(page, '/sharePage')
  // The attribute keeps the insecure address, while the state shows that a picture did arrive.
  await expect(page.locator(`img[src="${address}"]`).first()).toHaveAttribute('data-state', 'loaded')
  await page.getByRole('button', { name: '保存海报' }).tap()
  await expect(page.getByText('保存成功')).toBeVisible()
})

/** Notes what the phone's other apps are asked to open; `completed` is false when there is no such app. */
function appLauncher(completed: boolean) {
  const opened: unknown[] = []
  return {
    opened,
    AppLauncher: {
      openUrl: ({ url }: { url?: string }) => {
        opened.push(url)
        return { completed }
      },
    },
  }
}

/**
 * Nothing is stored, as at a first start, so the application asks for consent to the agreements.
 */
const newUser = { get: () => ({ value: null }), set: () => ({}) }
const webPage = (page: Page) => pageOf(page, '/webview')

test('without code for web views the agreements open in the browser of the phone', async ({ page }) => {
  const { opened, AppLauncher } = appLauncher(true)
  await openPhone(page, { AppLauncher, Preferences: newUser })
  await page.getByRole('link', { name: '《用户服务协议》' }).tap()
  await expect.poll(() => opened).toEqual([expect.stringContaining('/agreements/user')])
  // With the agreement in the browser, no empty web page may stay behind in the application.
  await expect(webPage(page)).toHaveCount(0)
  // The question for consent is still there afterwards and can be answered.
  await page.getByRole('button', { name: '同意', exact: true }).tap()
  await expect(pageOf(page, '/index')).toBeVisible()
})

for (const way of ['the arrow', 'the back key']) {
  test(`without code for web views and without a browser ${way} leads back`, async ({ page }) => {
    // No other app takes the address either, so the page stays and offers a retry; the user must
    // be able to leave it.
    const { AppLauncher } = appLauncher(false)
    await openPhone(page, { AppLauncher, Preferences: newUser })
    await page.getByRole('link', { name: '《用户服务协议》' }).tap()
    await expect(webPage(page).getByText('点击重试')).toBeVisible()
    // The back key of the phone is played by a step back in the history.
    if (way === 'the arrow') await page.getByRole('button', { name: '返回' }).tap()
    else await page.goBack()
    await expect(webPage(page)).toHaveCount(0)
  })
}

test('an answer of the assistant grows where the server lets the phone ask, else it comes whole', async ({
  page,
}) => {
  // Chromium guards requests to the local network, where the server of this test runs; without the
  // permission the answer could not grow.
  await page.context().grantPermissions(['local-network-access'])
  const kept: Record<string, string> = ownUser()
  // Requests that go through the phone's plugin are noted here; their replies come in one piece.
  const whole: unknown[] = []
  await openPhone(page, {
    Preferences: { get: ({ key = '' }) => ({ value: kept[key] ?? null }), set: () => ({}) },
    CapacitorHttp: {
      request(sent) {
        whole.push(sent.url)
        // The request is really sent, so everything else in the application keeps working.
        return sendFromPhone(sent)
      },
    },
  })
  await expect(pageOf(page, '/index')).toBeVisible()
  await openAddress(page, '/aiAssistantPage')
  const talk = page.getByRole('log')
  // Other requests take the plugin too, so only the questions to the assistant are counted.
  const questions = () => whole.filter((url) => String(url).endsWith('/send-stream'))
  await page.getByRole('textbox').fill('怎么省')
  await page.getByRole('button', { name: '发送' }).tap()
  // The text is there while the answer is still marked busy, which shows that it grows.
  await expect(talk.locator('[aria-busy=true]')).toContainText('省钱小窍门')
  await expect(talk).toContainText('再下手。')
  // The first question went directly from the page, not through the plugin.
  expect(questions()).toEqual([])

  // From here on the page's own requests to the assistant get no answer, which leaves the plugin
  // as the way out.
  await page.route(/\/app-api\/ai\//, noAnswer)
  await page.getByRole('button', { name: '一键价保' }).tap()
  await expect(talk).toContainText('我来帮您申请价保。')
  // The second question went through the plugin once, not once more for the failed attempt.
  expect(questions()).toHaveLength(1)
})
