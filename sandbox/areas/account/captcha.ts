import { Hono } from 'hono'
import { isSolved, newPuzzle } from '../../accounts/login/captcha.ts'

/** The slider puzzle before a text message. Its replies have an envelope of their own. */
export const captcha = new Hono()

captcha.post('/get', (context) => context.json({ repCode: '0000', repData: newPuzzle() }))

captcha.post('/check', async (context) => {
  const { token = '', pointJson = '' } = await context.req.json<{ token?: string; pointJson?: string }>()
  return context.json(isSolved(token, pointJson) ? { repCode: '0000' } : { repCode: '6111', msg: '验证失败' })
})
