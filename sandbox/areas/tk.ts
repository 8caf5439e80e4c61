/*
 * Answers with the profile, invitation code and name of points of one fixed user, behind a check
 * that covers all paths under /user/.
 */
import { Hono } from 'hono'
import { avatar } from '../pictures/addresses.ts'
import { ok, refuse } from '../reply.ts'

/** The signed-in user. Any token will do: there is one user. */
export const tk = new Hono()

tk.use('/user/*', async (context, next) => {
  // A missing or empty header is refused with 401; the name of points needs none.
  if (context.req.path.endsWith('/getPointAlias') || context.req.header('authorization')) await next()
  else return refuse(context, '账号未登录', 401)
})

const user = {
  id: 10086,
  nickname: '南风',
  avatar: avatar(3),
  mobile: '13800138000',
  realName: '',
  aliProfile: '',
  point: 1280,
  isAgent: false,
}

tk.get('/user/get', (context) => ok(context, user))
tk.get('/user/code', (context) => ok(context, { spreadUid: 0, inviteCode: 'NF1280' }))
tk.get('/user/getPointAlias', (context) => ok(context, '积分'))
