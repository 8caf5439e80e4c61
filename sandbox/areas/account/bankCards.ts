/*
 * Lists a user's bank cards, tells which bank a number belongs to and binds new cards. Binding
 * first checks the card, sends a code to the phone and parks the data under a random request
 * number; the confirmation brings that number and the code back, and only then is the card added.
 * Parked cards live in memory and are lost on a restart.
 */
import { randomUUID } from 'node:crypto'
import { Hono } from 'hono'
import { bankNames, bankOf, bindCard } from '../../accounts/bankCards.ts'
import { refusalOf, sendCode } from '../../accounts/login/smsCodes.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { agree, decline, ok } from '../../reply.ts'

/** The user's bank cards. Binding one takes two requests. */
export const bankCards = new Hono<SignedIn>()

bankCards.get('/tk/user/bank/list', signedIn, (context) => {
  const isForWithdrawal = context.req.query('extract') === '1'
  // The first card counts as the default. For withdrawals the number is spaced in fours; \B stops
  // a space at the end, so 1234567812345678 becomes "1234 5678 1234 5678".
  const cards = context.var.account.cards.map(({ id, bankName, bankNoFull, phone }, index) => ({
    id,
    bankName,
    bankNoFull: isForWithdrawal ? bankNoFull.replace(/.{4}\B/g, '$& ') : bankNoFull,
    phone,
    bankNo: `尾号${bankNoFull.slice(-4)}`,
    [isForWithdrawal ? 'extractDefault' : 'isDefault']: index === 0 ? 1 : 0,
  }))
  return ok(context, cards)
})

bankCards.get('/pay/bank/info', signedIn, (context) => {
  const bank = bankOf(context.req.query('bankNo') ?? '')
  return bank ? agree(context, bank) : decline(context, '未识别到该卡，请检查卡号')
})

bankCards.get('/pay/bank/support', signedIn, (context) =>
  ok(context, [
    ...bankNames.map((bankName) => ({ bankName, supportDebitCard: 'Y' })),
    { bankName: '汇丰银行', supportDebitCard: 'N' },
  ]),
)

interface CardToBind {
  bankId?: number | null
  bankNo?: string | null
  phone: string
}

/** Cards that wait for the code which their bank has sent. */
const waiting = new Map<string, { bankNo: string; phone: string; authSn?: string }>()

// Registers the same pair of routes twice; the two differ in the purpose given to the card and in
// the additional authSn for withdrawals.
for (const { path, purpose, isWithdrawal } of [
  { path: '/tk/user/widthdraw/bank/bind', purpose: { isForWithdrawals: true }, isWithdrawal: true },
  { path: '/pay/bank/bind', purpose: { isForPayments: true }, isWithdrawal: false },
]) {
  bankCards.post(path, signedIn, async (context) => {
    const { bankId, bankNo, phone } = await context.req.json<CardToBind>()
    // A typed number wins; otherwise bankId has to name a card that the user already has.
    const number = bankNo ?? context.var.account.cards.find(({ id }) => id === bankId)?.bankNoFull
    if (!number || bankOf(number)?.cardType !== 'DEBIT') return decline(context, '该卡暂时不支持')
    if (!/^1\d{10}$/.test(phone)) return decline(context, '手机号与银行预留不一致')
    const requestNo = randomUUID()
    const authSn = isWithdrawal ? randomUUID() : undefined
    waiting.set(requestNo, { bankNo: number, phone, authSn })
    sendCode(phone, 3)
    return agree(context, { requestNo, authSn })
  })

  bankCards.post(`${path}/confirm`, signedIn, async (context) => {
    const { code, requestNo = '', authSn } = await context.req.json<Record<string, string>>()
    const card = waiting.get(requestNo)
    // For a payment card authSn is undefined on both sides, so the request must leave it out.
    if (!card || card.authSn !== authSn) return decline(context, '绑卡请求已失效，请重新提交')
    const refusal = refusalOf(card.phone, 3, code)
    if (refusal) return decline(context, refusal)
    // Removed only after the right code, so a wrong one can be followed by another try, while a
    // request number binds once.
    waiting.delete(requestNo)
    bindCard(context.var.account, card.bankNo, card.phone, purpose)
    return agree(context)
  })
}
