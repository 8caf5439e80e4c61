import { Hono } from 'hono'
import { accountOfToken, keepAccounts } from '../accounts/accounts.ts'
import { gapOf } from '../accounts/login/captcha.ts'
import { codeSentTo } from '../accounts/login/smsCodes.ts'
import { hurry } from '../accounts/mall/afterSales.ts'
import { confirmFace } from './account/identity.ts'
import { receiveMoney } from './mall/pay.ts'

/** What a test would need a phone, eyes or patience for. */
export const testing = new Hono()

testing.get('/sms/:mobile', (context) => context.json(codeSentTo(context.req.param('mobile')) ?? null))
testing.get('/captcha/:token', (context) => context.json(gapOf(context.req.param('token')) ?? null))

/** The shop takes the next step with all that one of its customers wants to return. */
testing.post('/after-sales/:token', (context) => {
  accountOfToken(context.req.param('token'))?.mall.afterSales.forEach(hurry)
  return context.body(null)
})

/** In a browser the application stands in for WeChat and Alipay; here it says that they have been paid. */
testing.post('/payments', async (context) => {
  receiveMoney(await context.req.text())
  keepAccounts()
  return context.body(null)
})

/** In a browser the application also stands in for the check of faces; here it says that the face was the right one. */
testing.post('/faces', async (context) => {
  confirmFace(await context.req.text())
  keepAccounts()
  return context.body(null)
})
