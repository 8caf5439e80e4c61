/*
 * Remembers consent to the two platforms in one object in memory, shared by all requests until the
 * process ends. Calling the binding or auth route counts as consent.
 */
import { Hono } from 'hono'
import { ok } from '../reply.ts'

/** Taobao and Pinduoduo want the user's consent once. */
export const platformAuth = new Hono()

/**
 * One platform's route replies with a boolean, the other's with 0 or 1.
 */
const authorised = { taobao: false, pdd: 0 }

platformAuth.get('/tk/user/tbchannel/authed', (context) => ok(context, { auth: authorised.taobao }))
platformAuth.post('/tao/channel/binding', (context) => {
  authorised.taobao = true
  return ok(context)
})

platformAuth.get('/pdd/auth/query', (context) => ok(context, authorised.pdd))
platformAuth.get('/pdd/auth', (context) => {
  authorised.pdd = 1
  return ok(context, [{ mobileUrl: 'https://mobile.yangkeduo.com/auth.html' }])
})
