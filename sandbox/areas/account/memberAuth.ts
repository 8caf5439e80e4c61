/*
 * Logs people in by texted code, carrier token or WeChat code, and ends each way in `openSession`
 * for one account. A texted code takes two requests: the first checks number and captcha proof and
 * sends the code, the second has it checked by `refusalOf`. An existing account is looked for
 * first, and `welcome` makes one only when none is found.
 */
import { Hono } from 'hono'
import type { Account } from '../../accounts/Account.ts'
import { addAccount, findAccount, openSession, removeAccount } from '../../accounts/accounts.ts'
import { useProof } from '../../accounts/login/captcha.ts'
import { refusalOf, sendCode } from '../../accounts/login/smsCodes.ts'
import { welcomeMessage } from '../../data/account/messages.ts'
import { ok, refuse } from '../../reply.ts'

/** The ways to log in. A number or a WeChat account that is new gets an account. */
export const memberAuth = new Hono()

const isMobile = (text: string) => /^1[3-9]\d{9}$/.test(text)
const accountWith = (mobile: string) => findAccount((account) => account.mobile === mobile)
const welcome = (details: Partial<Account>) => addAccount({ messages: [welcomeMessage()], ...details })

memberAuth.post('/send-sms-code-with-captcha', async (context) => {
  const { mobile = '', scene, captchaVerification = '' } = await context.req.json<Record<string, string>>()
  // The format comes first, so a mistyped number never reaches `useProof`.
  if (!isMobile(mobile)) return refuse(context, '手机号格式不正确')
  if (!useProof(captchaVerification)) return refuse(context, '请先完成滑块验证')
  // Scene 2 is the one `/user/update-mobile` checks its code against, so a number in use is
  // refused. For a login, scene 1, a known number is the usual case.
  if (Number(scene) === 2 && accountWith(mobile)) return refuse(context, '该手机号已被其他账号使用')
  sendCode(mobile, Number(scene))
  return ok(context, true)
})

memberAuth.post('/sms-login', async (context) => {
  const { mobile = '', code, openId = '' } = await context.req.json<Record<string, string>>()
  const refusal = refusalOf(mobile, 1, code)
  if (refusal) return refuse(context, refusal)
  const known = accountWith(mobile)
  const ofWeChat = openId ? findAccount((account) => account.openId === openId) : undefined
  if (known?.openId && openId && known.openId !== openId) return refuse(context, '该手机号已绑定其他微信')
  // If the number and the WeChat id lead to two accounts, the one with the number stays and the
  // other is removed, so the id ends up on one account only.
  if (known && ofWeChat && ofWeChat !== known) removeAccount(ofWeChat)
  const account = known ?? ofWeChat ?? welcome({ nickname: mobile })
  account.mobile = mobile
  // Fills an empty id only; one that is already there stays.
  account.openId ||= openId
  return ok(context, openSession(account))
})

/** A one-tap login brings a token of the carrier. Here that may be a phone number. */
memberAuth.post('/shanyan-login', async (context) => {
  const { token } = await context.req.json<Record<string, string>>()
  if (!token) return refuse(context, '本机号码校验失败')
  // Tokens that are not mobile numbers share one fixed number, so such logins look for the same
  // account.
  const mobile = isMobile(token) ? token : '13900139000'
  return ok(context, openSession(accountWith(mobile) ?? welcome({ mobile, nickname: mobile })))
})

/** Each code stands for a WeChat account of its own. */
memberAuth.post('/social-login', async (context) => {
  const { code } = await context.req.json<Record<string, string>>()
  if (!code) return refuse(context, '微信授权失败')
  const openId = `wechat-${code}`
  const account = findAccount((known) => known.openId === openId) ?? welcome({ openId, nickname: '微信用户' })
  return ok(context, { ...openSession(account), openId, mobile: account.mobile || null })
})
