/*
 * Serves the signed-in user's record, deletes the account, and handles invite codes, inviters and
 * the Alipay link. `/user/update` does one of two jobs: it changes the user's own code, or writes
 * an inviter's id to `spreadUid`, which `/user/parent` follows back to a nickname. `mayChooseCode`
 * decides both what the rules page reports and whether a change is let through, so the two agree.
 */
import { Hono } from 'hono'
import { findAccount, removeAccount } from '../../accounts/accounts.ts'
import { pointsOf } from '../../accounts/ledgers.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { poster } from '../../pictures/addresses.ts'
import { ok, refuse } from '../../reply.ts'

/** The signed-in user: record, invitation and Alipay. */
export const tk = new Hono<SignedIn>()

tk.use('/user/*', signedIn)

tk.get('/user/get', (context) => {
  const { account } = context.var
  const { id, nickname, avatar, mobile, realName, aliProfile, memberships } = account
  // Defaults only: `memberships` is spread after them in the reply and replaces the keys it has.
  const membership = { level: 1, levelExpire: '', storeBrokerageRatio: 20, storeBrokerageTwo: 10 }
  return ok(context, {
    id,
    nickname,
    avatar,
    mobile,
    realName,
    aliProfile,
    ...membership,
    ...memberships,
    phone: mobile,
    showName: nickname || mobile,
    point: pointsOf(account),
    isAgent: false,
  })
})

tk.delete('/user/delete', (context) => {
  removeAccount(context.var.account)
  return ok(context, true)
})

tk.get('/user/code', (context) => {
  const { spreadUid, inviteCode } = context.var.account
  return ok(context, { spreadUid, inviteCode })
})

tk.get('/user/parent', (context) => {
  // Without an inviter, or with one that can't be found, the reply is an empty object.
  const parent = findAccount(({ id }) => id === context.var.account.spreadUid)
  return ok(context, parent ? { nickname: parent.nickname } : {})
})

/**
 * This text repeats limits that the code checks, 500 points in `mayChooseCode` and 4 to 8
 * characters in `/user/update`, so they have to change together.
 */
const remark =
  '<p style="font-size:15px;color:#333333;"><span style="color: rgb(51, 51, 51);"><strong>专属邀请码修改规则</strong></span></p><ol style="color:#333;"><li>积分满 <span style="color:#ff0000;">500</span> 的用户可以修改一次；</li><li>4-8 位，支持中文、字母和数字；</li><li>修改后原邀请码立即失效。</li></ol>'

/**
 * Points are only compared, not spent: 499 are too few, 500 are enough. `hasChosenCode` is set
 * along with the new code, which makes it a single change per account.
 */
const mayChooseCode = (account: SignedIn['Variables']['account']) =>
  !account.hasChosenCode && pointsOf(account) >= 500

tk.get('/user/codeRemark', (context) =>
  ok(context, { remark, canChange: mayChooseCode(context.var.account) }),
)

/** Binds an inviter, named by their code or phone number, or changes the user's own code. */
tk.put('/user/update', async (context) => {
  const { parentCode, changedCode } = await context.req.json<Record<string, string>>()
  const { account } = context.var
  // A new code takes precedence; a `parentCode` in the same request is then not looked at.
  if (changedCode) {
    if (!mayChooseCode(account)) return refuse(context, '不符合修改条件')
    // The `u` flag is needed for `\p{Letter}`, which takes letters of any script, and makes the
    // length count whole characters outside the basic plane as one.
    if (!/^[\p{Letter}\d]{4,8}$/u.test(changedCode)) return refuse(context, '请输入4-8位中文、字母或数字')
    if (findAccount(({ inviteCode }) => inviteCode === changedCode))
      return refuse(context, '该邀请码已被使用')
    Object.assign(account, { inviteCode: changedCode, hasChosenCode: true })
    return ok(context, true)
  }
  const wanted = parentCode?.trim()
  const inviter =
    wanted && findAccount(({ inviteCode, mobile }) => inviteCode === wanted || mobile === wanted)
  // An inviter is bound once. This check stands first, so a user who has one hears of that rather
  // than of an unknown code.
  if (account.spreadUid) return refuse(context, '您已绑定过邀请人')
  if (!inviter) return refuse(context, '邀请码不存在')
  if (inviter === account) return refuse(context, '不能填写自己的邀请码')
  account.spreadUid = inviter.id
  return ok(context, true)
})

tk.get('/user/share', (context) =>
  ok(context, [
    poster('一起省，一起赚', '新人首单立减 5 元', 'fruit,snacks', 0),
    poster('好友下单 你拿奖励', '每单最高返 20%', 'headphones,mug', 6),
    poster('年货一起囤', '大额券天天更新', 'nuts,tea', 8),
  ]),
)

tk.get('/user/alipay/code', (context) =>
  ok(context, `apiname=com.alipay.account.auth&app_id=demo&target_id=${context.var.account.id}`),
)

tk.get('/user/alipay/binding', (context) => {
  const { code } = context.req.query()
  if (!code) return refuse(context, '支付宝授权失败')
  context.var.account.aliProfile = `alipay-${code}`
  return ok(context, true)
})
