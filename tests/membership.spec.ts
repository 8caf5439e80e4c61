/*
 * Drives the app in a browser from an offer of packages to a paid membership: photos and face
 * check, reading and signing the contract, payment, and paying for somebody else. Tests open an
 * address through open(), which creates an account and lets the test replace single server
 * replies, preferences or answers of the phone. Failures are played by such replies and are ended
 * later by a variable that the handler reads, by a new answer, or by removing the routes. Where a
 * test moves time by hand, it installs the clock before the page opens, because the page's timers
 * have to run on it.
 */
import { button, pageOf, toast } from './locators.ts'
import { answer, askAs, newUser, openAddress, openApp, ownUser, restart, type Start } from './openApp.ts'
import { noAnswer } from './replies.ts'
import { expect, type FileChooser, type Page, type Route, test } from './test.ts'

/** An account that has signed nothing yet. */
async function open(page: Page, address: string, start: Start = {}) {
  const preferences = await newUser(page)
  // The start options are spread last, so a test can bring its own preferences or address. The
  // user() below still asks as the account created here, and is of use only to tests that keep it.
  await openApp(page, { preferences, address, ...start })
  return { user: () => askAs(page, preferences, '/tk/user/get') }
}

/**
 * Papers with both photos, name and number, but with neither facePath nor contractPath: the face
 * check and the signature are still to come. Tests add these fields to get to later states.
 */
const held = { cardFPath: '/a.svg', cardBPath: '/b.svg', cardName: '王小明', cardNo: '11010519491231002X' }

/**
 * Whatever setFiles takes, so a test can pass a path or a file made in memory with name, mimeType
 * and buffer.
 */
type Photo = Parameters<FileChooser['setFiles']>[0]

async function choosePhoto(
  page: Page,
  side: '人像面' | '国徽面',
  photo: Photo = 'public/assets/images/logo.svg',
) {
  await button(page, `上传身份证${side}`).tap()
  // The wait starts before the tap that opens the chooser and is awaited after it. Awaiting it
  // here would block for ever, and starting it after the tap could miss the event.
  const chooser = page.waitForEvent('filechooser')
  await button(page, '相册').tap()
  await (await chooser).setFiles(photo)
}

/** A picture that takes three bytes for each dot. */
function whiteBitmap(side: number) {
  // The header of a BMP file is 54 bytes long, 14 for the file and 40 for the picture, and the
  // dots follow at once. Rows must fill a multiple of four bytes and no padding is written, so
  // side has to be a multiple of four: 1600 gives rows of 4800 bytes.
  const header = Buffer.alloc(54)
  header.write('BM')
  for (const [place, value] of [
    [10, 54],
    [14, 40],
    [18, side],
    [22, side],
    [26, 1 + (24 << 16)],
  ] as const) {
    // All fields are written as 32 bits. The value at 26 therefore covers two fields of 16 bits:
    // one plane in the lower half, 24 bits for each dot in the upper.
    header.writeUInt32LE(value, place)
  }
  return Buffer.concat([header, Buffer.alloc(side * side * 3, 255)])
}

/** Lets the time pass that the contract is read at least. */
async function readContract(page: Page) {
  await button(page, '《加盟服务合同》').tap()
  const read = button(page, /阅读完成/)
  // Reading time counts while the contract is in sight, so its page must be drawn before the clock
  // moves. Otherwise the ten seconds could pass without being counted.
  await expect(page.getByRole('img', { name: /甲方/ })).toBeVisible()
  await expect(read).toBeDisabled()
  // This needs a clock that the test installed before it opened the app. It spares the test ten
  // real seconds.
  await page.clock.runFor(10_000)
  await read.tap()
  await expect(pageOf(page, '/shopContractPage')).toHaveCount(0)
}

async function sign(page: Page) {
  // The box is null if the pad is not visible. The stroke runs from 50, 50 to 150, 100 inside it,
  // so the pad must be larger than that.
  const board = await page.getByLabel('签字板').boundingBox()
  if (!board) throw new Error('There is nothing to write on')
  await page.mouse.move(board.x + 50, board.y + 50)
  await page.mouse.down()
  // The steps send ten moves on the way instead of one jump, as a finger would draw a line.
  await page.mouse.move(board.x + 150, board.y + 100, { steps: 10 })
  await page.mouse.up()
}

test('a new member proves who they are, signs, and pays after a payment that has failed', async ({
  page,
}) => {
  await page.clock.install()
  const { user } = await open(page, '/openShop?index=1', { phone: { payment: 'refused' } })
  await button(page, '立即开店').tap()
  await button(page, '去认证').tap()
  await choosePhoto(page, '人像面')
  await choosePhoto(page, '国徽面')
  await readContract(page)
  await button(page, '点击识别').tap()
  await button(page, '提交认证').tap()
  await sign(page)
  await button(page, '确认').tap()
  // The confirmed signature ends the whole proof, so the page has to close by itself. The next tap
  // on the same button then leads to the payment instead of to the proof.
  await expect(pageOf(page, '/shopAuthPage')).toHaveCount(0)

  await button(page, '立即开店').tap()
  await expect(page.getByText('开通淘店，有效期1年')).toBeVisible()
  await button(page, '确认支付').tap()
  await expect(toast(page)).toHaveText('支付失败')
  // A refused payment must leave the account at the level it had, and the cashier page open for a
  // second try.
  expect(await user()).toMatchObject({ level: 1 })
  // This replaces the whole phone object in the running page, so the next payment succeeds without
  // a reload that would lose the open pages.
  await page.evaluate(() => Object.assign(window, { phone: { payment: 'paid' } }))
  await button(page, '确认支付').tap()
  await expect(pageOf(page, '/cashierPage')).toHaveCount(0)
  await expect(pageOf(page, '/openShop')).toHaveCount(0)
  const { level, levelExpire } = await user()
  expect(level).toBe(3)

  await openAddress(page, '/openShop')
  // Only the part of the expiry before the first space is shown. The text may stand in several
  // places, hence first().
  await expect(page.getByText(`${levelExpire.split(' ')[0]}到期`).first()).toBeVisible()
  // The address has no index this time, so the page picks the package itself: the second one for a
  // member of level 3.
  await expect(button(page, '第2个套餐')).toHaveAttribute('aria-current', 'true')
})

for (const [address, action] of [
  ['/openShop?index=1', '立即开店'],
  ['/shopAuthPage', '点击识别'],
] as const) {
  test(`${address} waits for the user's data and loads by itself once they have come`, async ({ page }) => {
    await page.clock.install()
    await open(page, address, { replies: { '/tk/user/get': noAnswer } })
    await expect(page.getByText('网络异常')).toBeVisible()
    await page.unrouteAll()
    // Nothing is tapped between the failure and the button. Within these 20 seconds the page has
    // to ask again on its own timer.
    await page.clock.runFor(20_000)
    await expect(button(page, action)).toBeVisible()
  })
}

test.describe('memberships on offer', () => {
  // The user travels as JSON inside the address, so quotes and separators must be encoded to stay
  // within one parameter.
  const offer = (user: object) => `/openShop?index=1&user=${encodeURIComponent(JSON.stringify(user))}`
  const friend = { uid: 10_001, showName: '小满', level: 3 }

  /** The user as the sandbox has them, but with this level. */
  const withLevel = (level: number) => ({
    '/tk/user/get': async (route: Route) => {
      // The real reply is fetched and only its level is changed, so the other fields still fit the
      // account that asks.
      const { data } = await (await route.fetch()).json()
      await route.fulfill({ json: { code: 0, data: { ...data, level } } })
    },
  })

  test('who has a high grade pays for another user, whose contract counts', async ({ page }) => {
    // The handler reads this variable with every request. Filling it later lets the contract
    // appear between two taps without a new route.
    let contractPath = ''
    const asked: string[] = []
    const card = (route: Route) => {
      asked.push(new URL(route.request().url()).search)
      return route.fulfill({ json: { code: 0, data: { contractPath } } })
    }
    await open(page, offer(friend), { replies: { ...withLevel(5), '/user/card': card } })
    await expect(page.getByRole('heading', { name: '小满开店' })).toBeVisible()
    await button(page, '立即代付').tap()
    await expect(toast(page)).toHaveText('提醒用户小满完成实名认证')
    contractPath = 'contract.pdf'
    await button(page, '立即代付').tap()
    await expect(page.getByText('用户小满开通淘店，有效期1年')).toBeVisible()
    const payment = page.waitForRequest(/pay\/channel$/)
    await button(page, '确认支付').tap()
    expect((await payment).postDataJSON()).toMatchObject({ uid: 10_001, rechargeId: 'tb-3', type: 0 })
    await expect(pageOf(page, '/openShop')).toHaveCount(0)
    // Every question about papers must name the friend and not the one who pays. A set is compared
    // because the number of questions does not matter.
    expect(new Set(asked)).toEqual(new Set(['?uid=10001']))
  })

  test('who has none joins first; users of a high grade need no help', async ({ page }) => {
    await open(page, offer(friend))
    await button(page, '立即代付').tap()
    await expect(page.getByText('需要加盟会员后方可帮助用户加盟')).toBeVisible()
    await button(page, '去加盟').tap()
    // An exact match is needed, since the heading 小满开店 of the page before contains 开店 too.
    await expect(page.getByRole('heading', { name: '开店', exact: true })).toBeVisible()
    // Changing the part after the hash alone would not load the document again. The added query
    // makes this a real new start with the other user.
    await page.goto(`/?again#${offer({ ...friend, level: 5 })}`)
    await expect(button(page, '立即代付')).toBeDisabled()
  })

  test('without a reply about the packages nothing is on offer until it has come', async ({ page }) => {
    await open(page, '/openShop?index=1', { replies: { '/user/level/grade': noAnswer } })
    await expect(page.getByText('网络异常')).toBeVisible()
    await page.unrouteAll()
    await button(page, /点击重试/).tap()
    // The route is gone by now, so the tap on retry gets the real packages. Until then no button
    // may offer anything.
    await expect(button(page, '立即开店')).toBeEnabled()
  })

  test('without a reply about the contract nobody is sent to sign one', async ({ page }) => {
    await open(page, '/openShop?index=1', { replies: { '/user/card': noAnswer } })
    await button(page, '立即开店').tap()
    // The toast is awaited first, so the two counts of zero are checked after the tap has had its
    // effect. Not knowing about a contract must lead neither to the proof nor to the payment.
    await expect(toast(page)).toHaveText('网络异常')
    await expect(page.getByText('实名认证')).toHaveCount(0)
    await expect(pageOf(page, '/cashierPage')).toHaveCount(0)
  })

  test('a group without packages says so; each package shows what it brings', async ({ page }) => {
    // The first group has no list at all and the second holds a null, and neither may break the
    // page. The index 9 in the address lies beyond both groups.
    const groups = [
      { name: '京东会员', key: 'levelJd' },
      { name: '全平台会员', key: 'level', list: [{ grade: 3, money: 299, discountOne: 15.9 }, null] },
    ]
    await open(page, '/openShop?index=9', { replies: { '/user/level/grade': { multiList: groups } } })
    await expect(page.getByText('暂无套餐')).toBeVisible()
    await page.getByRole('tab', { name: '全平台会员' }).tap()
    await button(page, /粉丝订单奖励/).tap()
    // The discount of 15.9 appears as 15%: the fraction is cut off, as rounding would give 16. The
    // package names no other discount, so the reward for 银客 is missing below.
    await expect(toast(page)).toHaveText('奖励粉丝订单开红包的15%')
    await expect(button(page, '银客订单奖励')).toHaveCount(0)
  })
})

test.describe('proving who one is', () => {
  const done = (page: Page) => page.getByRole('img', { name: '已完成' })

  test('can be left after each step: what the server holds stays done, the agreement is ticked anew', async ({
    page,
  }) => {
    await page.clock.install()
    const uploads: string[] = []
    page.on('request', (request) => {
      const { pathname, search } = new URL(request.url())
      if (pathname.endsWith('/user/card/upload')) uploads.push(search)
    })
    await open(page, '/shopAuthPage')
    await choosePhoto(page, '人像面')
    await expect(page.getByRole('textbox', { name: '姓名' })).toHaveValue('陈晓晴')
    // One side alone does not complete the photo step. The mark comes with the second side.
    await expect(done(page)).toHaveCount(0)
    await choosePhoto(page, '国徽面')
    await expect(done(page)).toHaveCount(1)
    // The type tells the sides apart, 1 for 人像面 and 2 for 国徽面. Photos from the album are sent with
    // angle 0.
    expect(uploads).toEqual(['?type=1&angle=0', '?type=2&angle=0'])

    await restart(page)
    await expect(done(page)).toHaveCount(1)
    await button(page, '点击识别').tap()
    // Two refusals follow each other: first the agreement is not ticked, then it cannot be ticked
    // because the contract is unread. Reading it to the end sets the tick without another tap.
    await expect(toast(page)).toHaveText('请先阅读并同意《加盟服务合同》')
    await page.getByText('我已阅读并同意').tap()
    await expect(toast(page)).toHaveText('请先阅读《加盟服务合同》')
    await readContract(page)
    await expect(page.getByRole('checkbox')).toBeChecked()

    await restart(page)
    await expect(page.getByRole('checkbox')).not.toBeChecked()
    // After a restart the tick is gone but the reading is remembered, so this tap works without
    // opening the contract again.
    await page.getByText('我已阅读并同意').tap()
    await page.getByRole('textbox', { name: '姓名' }).fill('陈小晴')
    await button(page, '点击识别').tap()
    await expect(page.getByText('已核验')).toBeVisible()
    await expect(page.getByRole('textbox', { name: '姓名' })).toHaveValue('陈小晴')
    await expect(button(page, '提交认证')).toBeEnabled()

    await restart(page)
    await expect(done(page)).toHaveCount(2)
    // Both steps are done here, and the missing tick alone keeps the button disabled.
    await expect(button(page, '提交认证')).toBeDisabled()
    await page.getByText('我已阅读并同意').tap()
    await button(page, '提交认证').tap()
    await button(page, '取消').tap()
    await expect(button(page, '提交认证')).toBeEnabled()
  })

  test('a refused photo says why; one that cannot be read leaves what was typed', async ({ page }) => {
    let reply: object = { success: false, msg: '照片模糊，请重新拍摄' }
    await open(page, '/shopAuthPage', {
      replies: { '/user/card/upload': (route: Route) => route.fulfill({ json: reply }) },
    })
    await page.getByRole('textbox', { name: '姓名' }).fill('王小明')
    await choosePhoto(page, '人像面')
    await expect(toast(page)).toHaveText('照片模糊，请重新拍摄')
    // The second reply has a number but a null for the name. The number is filled in, while the
    // null must not wipe out the typed name.
    reply = { success: true, data: { url: '/a.svg', cardName: null, cardNo: '11010519491231002X' } }
    await choosePhoto(page, '人像面')
    await expect(page.getByRole('textbox', { name: '身份证号码' })).toHaveValue('11010519491231002X')
    await expect(page.getByRole('textbox', { name: '姓名' })).toHaveValue('王小明')
  })

  test('whose session has ended meanwhile is led to the login', async ({ page }) => {
    await open(page, '/shopAuthPage')
    await expect(button(page, '点击识别')).toBeVisible()
    const forget = (route: Route) => route.fulfill({ json: { code: 401, msg: '账号未登录' } })
    // Not before the upload: whatever else asked would end the session too early.
    await answer(page, '/user/card/upload', async (route: Route) => {
      // The answer about the user is changed before the upload is refused, so that whatever the
      // page asks after the 401 finds the session ended as well.
      await answer(page, '/tk/user/get', forget)
      await forget(route)
    })
    await choosePhoto(page, '人像面')
    await expect(button(page, '微信登录')).toBeVisible()
  })

  test('a photo shows and does not stay in the cache', async ({ page }) => {
    await open(page, '/shopAuthPage')
    const upload = page.waitForResponse(/card\/upload/)
    await choosePhoto(page, '人像面')
    const { data } = await (await upload).json()
    const photo = pageOf(page, '/shopAuthPage').locator('img.network-image')
    // The photo must have been loaded before the cache is asked. Otherwise the check would pass
    // merely because nothing had been fetched yet.
    await expect(photo).toHaveAttribute('data-state', 'loaded')
    // The function runs in the page, so it gets the address as an argument. The mode
    // only-if-cached never goes to the network and demands same-origin; a photo that is not cached
    // makes the fetch fail, which counts as false.
    const isCached = (address: string) =>
      fetch(address, { cache: 'only-if-cached', mode: 'same-origin' }).then(
        ({ ok }) => ok,
        () => false,
      )
    expect(await page.evaluate(isCached, data.url)).toBe(false)
  })

  test('a photo of many megabytes is sent as a small one', async ({ page }) => {
    await open(page, '/shopAuthPage')
    const upload = page.waitForRequest(/card\/upload/)
    // The bitmap has 1600 × 1600 × 3 + 54 = 7,680,054 bytes, so a request below a million shows
    // that the photo was made smaller before it was sent.
    await choosePhoto(page, '人像面', { name: 'card.bmp', mimeType: 'image/bmp', buffer: whiteBitmap(1600) })
    await expect(page.getByRole('textbox', { name: '姓名' })).toHaveValue('陈晓晴')
    const { 'content-length': length } = await (await upload).allHeaders()
    expect(Number(length)).toBeLessThan(1_000_000)
  })

  test('a face is refused by the server or by the phone, and no log knows of whom', async ({ page }) => {
    const logged: string[] = []
    page.on('console', (message) => logged.push(message.text()))
    const preferences = { ...ownUser(), SeenStatus: 'true' }
    await open(page, '/shopAuthPage', {
      preferences,
      replies: { '/user/card': held, '/user/face': { code: '40001' } },
      phone: { answers: { 'FaceCheck.verify': { passed: false } } },
    })
    await page.getByText('我已阅读并同意').tap()
    await button(page, '点击识别').tap()
    await expect(toast(page)).toHaveText('身份认证失败，请查看信息是否有误')
    // With a code other than 10000 the phone must not be asked at all, so its call is missing from
    // the log.
    expect(logged.join()).not.toContain('FaceCheck')

    await answer(page, '/user/face', { code: '10000', certify_id: 'secret-handle' })
    await button(page, '点击识别').tap()
    // The toast has the same text as the one before and might still be in sight. The log proves
    // first that the phone was really asked this time.
    await expect.poll(() => logged.join()).toContain('FaceCheck.verify')
    await expect(toast(page)).toHaveText('身份认证失败，请查看信息是否有误')
    await expect(button(page, '提交认证')).toBeDisabled()
    expect(logged.join()).not.toMatch(/secret-handle|王小明|11010519491231002X/)
  })

  test('a photo from the camera stands upright once the server has turned it', async ({ page }) => {
    await page.addInitScript(() => {
      navigator.mediaDevices.getUserMedia = async () => {
        const canvas = document.createElement('canvas')
        Object.assign(canvas, { width: 800, height: 600 })
        const pen = canvas.getContext('2d')
        // The left half is black, the right one white.
        setInterval(() => pen?.fillRect(0, 0, 400, 600), 50)
        return canvas.captureStream()
      }
    })
    await open(page, '/shopAuthPage')
    await button(page, '上传身份证人像面').tap()
    await button(page, '拍照').tap()
    const film = page.locator('video')
    // The picture may be taken once the film has its size. Before that, videoWidth is 0 and there
    // is no frame to keep.
    await expect.poll(() => film.evaluate((video: HTMLVideoElement) => video.videoWidth)).toBe(800)
    const upload = page.waitForRequest(/card\/upload\?type=1&angle=270$/)
    await button(page, '拍照').tap()
    await upload
    const photo = pageOf(page, '/shopAuthPage').locator('img.network-image')
    const whiteParts = () =>
      photo.evaluate(async (image: HTMLImageElement) => {
        await image.decode()
        const pen = new OffscreenCanvas(2, 2).getContext('2d')
        pen?.drawImage(image, 0, 0, 2, 2)
        const colours = pen?.getImageData(0, 0, 2, 2).data ?? []
        // Shrunk to 2 × 2 dots of four bytes each, the red values lie at 0, 4, 8 and 12: top left,
        // top right, bottom left, bottom right. Above 128 counts as white, so the expected result
        // is black on the left and white on the right.
        return [0, 4, 8, 12].map((dot) => Number(colours[dot]) > 128)
      })
    await expect.poll(whiteParts).toEqual([false, true, false, true])
  })

  test('a face counts that reaches the server a moment later, also when a reply is lost', async ({
    page,
  }) => {
    let asked = 0
    const preferences = { ...ownUser(), SeenStatus: 'true' }
    await open(page, '/shopAuthPage', {
      preferences,
      replies: {
        '/user/card': (route: Route) =>
          ++asked === 2
            ? route.abort()
            : route.fulfill({ json: { code: 0, data: { ...held, facePath: asked > 3 ? '/face.svg' : '' } } }),
        '/user/face': { code: '10000', certify_id: 'handle' },
      },
    })
    await page.getByText('我已阅读并同意').tap()
    await button(page, '点击识别').tap()
    await expect(button(page, '提交认证')).toBeEnabled()
  })

  test('a contract that is signed on another page shows on the way back, and ends all changes', async ({
    page,
  }) => {
    await open(page, '/shopAuthPage', { replies: { '/user/card': held } })
    await expect(page.getByRole('checkbox')).toBeVisible()
    await openAddress(page, '/signaturePage')
    await expect(page.getByLabel('签字板')).toBeVisible()
    const signed = { cardNo: '', facePath: '/face.svg', contractPath: '/contracts/contract-7.pdf' }
    // The new state is set while the signature page is open, so it can only show if the first page
    // asks again on the way back.
    await answer(page, '/user/card', { ...held, ...signed })
    await page.goBack()
    await expect(button(page, '《电子协议contract-7》')).toBeVisible()
    await page.getByRole('textbox', { name: '姓名' }).fill('别人')
    // The typing itself is not blocked, but the change is turned down and the old name comes back.
    await expect(toast(page)).toHaveText('合同签署成功，不允许更改')
    await expect(page.getByRole('textbox', { name: '姓名' })).toHaveValue('王小明')
    await button(page, '提交认证').tap()
    await expect(pageOf(page, '/shopAuthPage')).toHaveCount(0)
  })

  test('papers that cannot be loaded are not missing ones', async ({ page }) => {
    await open(page, '/shopAuthPage', { replies: { '/user/card': noAnswer } })
    await expect(button(page, /点击重试/)).toBeVisible()
    // Empty fields would invite users to hand in papers again that the server may already hold, so
    // none are shown until a reply has come.
    await expect(page.getByRole('textbox')).toHaveCount(0)
    // The title takes the file name without the query and without its last ending only: a.b-7.pdf
    // becomes a.b-7, although the query contains a slash and a dot as well.
    await answer(page, '/user/card', { ...held, contractPath: '/contracts/a.b-7.pdf?sign=/x.y' })
    await button(page, /点击重试/).tap()
    await expect(button(page, '《电子协议a.b-7》')).toBeVisible()
    await button(page, '上传身份证人像面').tap()
    await expect(toast(page)).toHaveText('合同签署成功，不允许更改')
  })
})

test.describe('the contract', () => {
  test('comes without the token; one that cannot be shown says so, and is not read meanwhile', async ({
    page,
  }) => {
    await page.clock.install()
    const broken = { body: 'no document', contentType: 'application/pdf' }
    let reply: (route: Route) => Promise<void> = noAnswer
    const tokens: (string | undefined)[] = []
    await page.route('**/contracts/membership.pdf', (route) => {
      tokens.push(route.request().headers().authorization)
      return reply(route)
    })
    await open(page, '/shopContractPage')
    await expect(page.getByText('网络异常')).toBeVisible()
    reply = (route) => route.fulfill(broken)
    await button(page, /点击重试/).tap()
    await expect(page.getByText('合同无法显示')).toBeVisible()
    // Ten seconds would be enough for a contract in sight. Here nothing can be read, so the button
    // is still disabled after the retry below.
    await page.clock.runFor(10_000)
    reply = (route) => route.continue()
    await button(page, /点击重试/).tap()
    await expect(page.getByText('1/2')).toBeVisible()
    await expect(button(page, /阅读完成/)).toBeDisabled()
    // Comparing with a set that holds undefined also shows that at least one request was made; an
    // empty list would fail.
    expect(new Set(tokens)).toEqual(new Set([undefined]))
    // What has been read counts when it is opened again.
    await page.clock.runFor(6000)
    await page.goBack()
    await openAddress(page, '/shopContractPage')
    await expect(page.getByText('1/2')).toBeVisible()
    // The 6 seconds from before and these 4 make up the ten that are needed; neither part would do
    // alone.
    await page.clock.runFor(4000)
    await expect(button(page, /阅读完成/)).toBeEnabled()
  })

  test('once signed it is only looked at', { tag: '@old' }, async ({ page }) => {
    await open(page, '/shopContractPage?url=/contracts/contract-NF1280.pdf&title=NF1280')
    await expect(page.getByRole('heading', { name: '电子协议NF1280' })).toBeVisible()
    await expect(page.getByText('1/2')).toBeVisible()
    await expect(page.getByRole('img', { name: /甲方/ })).toBeVisible()
    await expect(button(page, /阅读完成/)).toHaveCount(0)
  })

  test('is signed with a finger; a refused signature stays on the pad', async ({ page }) => {
    const sent: string[] = []
    await open(page, '/signaturePage', {
      replies: {
        '/user/card/upload': (route: Route) => {
          // The entry is added before the reply is chosen, so the length is 1 for the first
          // upload, which is refused, and 2 for the second, which is accepted.
          sent.push(`${new URL(route.request().url()).search} ${route.request().postData()}`)
          return route.fulfill({
            json: sent.length === 1 ? { success: false, msg: '签名不清晰' } : { success: true },
          })
        },
      },
    })
    await button(page, '确认').tap()
    await expect(toast(page)).toHaveText('No content')
    await sign(page)
    await button(page, '重写').tap()
    await button(page, '确认').tap()
    // Rewriting empties the pad, so the confirmation is refused as it was at the start, and
    // nothing has been sent.
    await expect(toast(page)).toHaveText('No content')
    expect(sent).toEqual([])
    await sign(page)
    await button(page, '确认').tap()
    await expect(toast(page)).toHaveText('签名不清晰')
    // Nothing is drawn again before this tap: the refused stroke must still be on the pad.
    await button(page, '确认').tap()
    await expect(pageOf(page, '/signaturePage')).toHaveCount(0)
    expect(sent).toHaveLength(2)
    // The s flag lets the dot cross the line breaks of the form data between the query and the
    // file name.
    expect(sent[1]).toMatch(/^\?type=4&angle=0 .*filename="signature\d+\.png"/s)
  })
})
