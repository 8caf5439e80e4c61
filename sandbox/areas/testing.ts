import { Hono } from 'hono'
import { gapOf } from '../accounts/captcha.ts'
import { codeSentTo } from '../accounts/smsCodes.ts'

/** What a test would need a phone or eyes for. */
export const testing = new Hono()

testing.get('/sms/:mobile', (context) => context.json(codeSentTo(context.req.param('mobile')) ?? null))
testing.get('/captcha/:token', (context) => context.json(gapOf(context.req.param('token')) ?? null))
