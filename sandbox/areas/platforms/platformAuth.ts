import { Hono } from 'hono'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { ok } from '../../reply.ts'

/** Taobao and Pinduoduo want the user's consent once. */
export const platformAuth = new Hono<SignedIn>()

platformAuth.get('/tk/user/tbchannel/authed', signedIn, (context) =>
  ok(context, { auth: context.var.account.authorised.taobao }),
)
platformAuth.post('/tao/channel/binding', signedIn, (context) => {
  context.var.account.authorised.taobao = true
  return ok(context)
})

platformAuth.get('/pdd/auth/query', signedIn, (context) =>
  ok(context, Number(context.var.account.authorised.pdd)),
)
platformAuth.get('/pdd/auth', signedIn, (context) => {
  context.var.account.authorised.pdd = true
  return ok(context, [{ mobileUrl: 'https://mobile.yangkeduo.com/auth.html' }])
})
