/*
 * Lets signed-in users change the profile, phone number and WeChat link of their own account by
 * writing straight to the account object in `context.var`. Hono runs handlers in the order they
 * are registered, so the two `signedIn` guards must stay above the routes.
 */
import { Hono } from 'hono'
import { findAccount } from '../../accounts/accounts.ts'
import { refusalOf } from '../../accounts/login/smsCodes.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { ok, refuse } from '../../reply.ts'

/** The user's own record: profile, phone number and WeChat. */
export const member = new Hono<SignedIn>()

member.use('/user/*', signedIn)
member.use('/social-user/*', signedIn)

member.put('/user/update', async (context) => {
  const { avatar, nickname, name } = await context.req.json<Record<string, string>>()
  // An absent field passes and keeps its old value below. One blank field refuses the whole
  // request before anything is written.
  if ([avatar, nickname, name].some((value) => value?.trim() === '')) return refuse(context, '内容不能为空')
  const { account } = context.var
  account.avatar = avatar ?? account.avatar
  account.nickname = nickname ?? account.nickname
  account.realName = name ?? account.realName
  return ok(context, true)
})

member.put('/user/update-mobile', async (context) => {
  const { mobile = '', code } = await context.req.json<Record<string, string>>()
  const refusal = refusalOf(mobile, 2, code)
  if (refusal) return refuse(context, refusal)
  context.var.account.mobile = mobile
  return ok(context, true)
})

member.get('/social-user/get', (context) => {
  const { openId, nickname, avatar } = context.var.account
  return ok(context, openId ? { openid: openId, nickname, avatar, type: 32 } : {})
})

member.post('/social-user/bindAuth', async (context) => {
  const openId = `wechat-${(await context.req.json<Record<string, string>>()).code}`
  const owner = findAccount((account) => account.openId === openId)
  // Binding the same WeChat again to its own account passes; only another owner stops it.
  if (owner && owner !== context.var.account) return refuse(context, '该微信已绑定其他账号')
  context.var.account.openId = openId
  return ok(context, true)
})
