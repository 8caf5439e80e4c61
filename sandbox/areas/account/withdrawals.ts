/*
 * Tells the app the limits for withdrawals and books those requests that keep to them. Both routes
 * use the same `limits`, so what is shown and what is checked can't drift apart.
 */
import { Hono } from 'hono'
import { earningsOf } from '../../accounts/earnings.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { addWithdrawal } from '../../accounts/withdrawals.ts'
import { tradeConfig } from '../../data/mall/tradeConfig.ts'
import { ok, refuse } from '../../reply.ts'

/** The way of the user's commission to their accounts. Amounts are in fen, those of the settings in yuan. */
export const withdrawals = new Hono<SignedIn>()

/**
 * Both are in yuan: the setting is divided down from fen, and the maximum of 3000 becomes 300000
 * fen in the check.
 */
const limits = { extractMin: tradeConfig.brokerageWithdrawMinPrice / 100, extractMax: 3000 }

withdrawals.get('/tk/withdraw/config', signedIn, (context) =>
  ok(context, {
    weixin: 1,
    alipay: 1,
    bank: 1,
    wallet: 1,
    ...limits,
    extractIntervalDesc: '提现不限次数',
    extractMinDesc: `满${limits.extractMin}元可提现`,
    extractFeeDesc: 'T+1天到账(免手续费，T为工作日)',
  }),
)

withdrawals.post('/tk/user/withdraw/create', signedIn, async (context) => {
  const { type = 0, price = 0, bankId } = await context.req.json<Record<string, number>>()
  const { account } = context.var
  // A price sent as text or with a fraction of a fen is refused here too.
  if (!Number.isInteger(price) || price < limits.extractMin * 100) return refuse(context, '提现金额过低')
  if (price > limits.extractMax * 100) return refuse(context, '超出单次提现金额')
  if (price > earningsOf(account).available) return refuse(context, '可提现余额不足')
  const card = account.cards.find(({ id }) => id === bankId)
  // Only type 2 needs a card, which must be the user's own and marked for withdrawals.
  if (type === 2 && !card?.isForWithdrawals) return refuse(context, '提现银行卡未绑定')
  const { id } = addWithdrawal(account, type, price)
  return ok(context, type === 5 ? { query: `mchId=1900000001&package=sandbox-${id}` } : null)
})
