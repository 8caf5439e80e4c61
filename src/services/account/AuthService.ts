import { apiGet, apiPost } from '#/net/http.ts'
import { asFailure, isGranted, LoginFailure, RequestFailure } from '#/net/RequestFailure.ts'
import { count, maybe, needed, type Read, record, text } from '#/net/schema.ts'

/** What a successful login brings. */
const loginData = record({ accessToken: needed(text), expiresTime: count })

export type LoginData = Read<typeof loginData>

const weChatLoginData = record({
  accessToken: needed(text),
  expiresTime: count,
  /** Missing: the WeChat account has no phone number yet. */
  mobile: maybe(text),
  openId: text,
})

/** What a code is for: 1 to log in, 2 for a new phone number. */
export type SmsScene = 1 | 2

const puzzle = record({
  token: needed(text),
  /** The key that encrypts the answer; "" when it is sent as plain text. */
  secretKey: text,
  originalImageBase64: needed(text),
  jigsawImageBase64: text,
})

export type Puzzle = Read<typeof puzzle>

/** The captcha's replies have an envelope of their own. */
const captchaReply = record({ repCode: text, msg: text, repData: maybe(puzzle) })

async function askCaptcha(step: 'get' | 'check', answer?: { token: string; pointJson: string }) {
  const { repCode, msg, repData } = await apiPost(`/system/captcha/${step}`, {
    body: { captchaType: 'blockPuzzle', ...answer },
    reply: captchaReply,
  })
  if (repCode !== '0000') throw new RequestFailure(msg, Number(repCode))
  return repData
}

/** For the requests with which somebody logs in. */
export async function asLogin<Data>(request: Promise<Data>): Promise<Data> {
  try {
    return await request
  } catch (error) {
    const { reason, code } = asFailure(error)
    throw new LoginFailure(reason, code)
  }
}

export const authService = {
  /** The token comes from the carrier and stands for the phone's own number. */
  submitOneClickLogin: (token: string) =>
    asLogin(apiPost('/member/auth/shanyan-login', { body: { token, type: 1 }, data: loginData })),

  /** The code comes from WeChat; `state` says what it is for. */
  submitSocialLogin: (code: string, state: string) =>
    asLogin(apiPost('/member/auth/social-login', { body: { type: 32, code, state }, data: weChatLoginData })),

  /** `openId` is the WeChat account that the number is for, or "". */
  submitSmsLogin: (mobile: string, code: string, openId: string) =>
    asLogin(
      apiPost('/member/auth/sms-login', { body: { mobile, openId, code }, data: loginData, timeout: 8000 }),
    ),

  sendSmsCodeWithCaptcha(mobile: string, scene: SmsScene, captchaVerification: string) {
    const body = { mobile, scene, captchaVerification }
    const sending = apiPost('/member/auth/send-sms-code-with-captcha', { body })
    return scene === 1 ? asLogin(sending) : sending
  },

  async fetchCaptcha(): Promise<Puzzle> {
    const found = await askCaptcha('get')
    if (!found) throw new RequestFailure()
    return found
  },

  /** Fails when the piece does not lie on the gap. */
  checkCaptcha: (token: string, pointJson: string) => askCaptcha('check', { token, pointJson }),

  /** Whether the WeChat account belongs to the user from now on; it may be another user's. */
  submitSocialBindAuth: (code: string, state: string) =>
    isGranted(apiPost('/member/social-user/bindAuth', { body: { type: 32, code, state } })),

  /** What Alipay has to be asked with. */
  fetchAlipayAuthInfo: () => apiGet('/tk/user/alipay/code', { data: needed(text) }),

  /** Whether the Alipay account belongs to the user from now on. The code comes from Alipay. */
  submitAlipayBinding: (code: string) =>
    isGranted(apiGet('/tk/user/alipay/binding', { query: { code }, needsSuccess: true })),
}
