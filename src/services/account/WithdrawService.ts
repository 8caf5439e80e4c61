import * as v from 'valibot'
import type { Fen } from '#/lib/money.ts'
import { apiGet, apiPost } from '#/net/http.ts'
import { RequestFailure } from '#/net/RequestFailure.ts'
import { fenFromYuan, flag, listOf, maybe, needed, number, type Read, record, text } from '#/net/schema.ts'

/** Where earnings can go, with the number that the server knows it by. */
const payoutTypes = { wallet: 1, bank: 2, alipay: 6, weixin: 5 }

export type Payout = keyof typeof payoutTypes

const withdrawConfig = record({
  /** How often, from what amount on, and for what fee. */
  extractIntervalDesc: text,
  extractMinDesc: text,
  extractFeeDesc: text,
  /** Which payouts are offered. */
  weixin: flag,
  alipay: flag,
  bank: flag,
  wallet: flag,
  extractMax: v.optional(needed(fenFromYuan), 300_000),
  extractMin: v.optional(needed(fenFromYuan), 100),
})

export type WithdrawConfig = Read<typeof withdrawConfig>

/** A reply without a readable `query` still means that the withdrawal was accepted. */
const payoutRequest = v.fallback(record({ query: text }), { query: '' })

const bankCard = record({
  id: needed(number),
  bankName: text,
  /** The number as it is shown. */
  bankNo: text,
  /** Some come in groups of four. */
  bankNoFull: v.pipe(
    text,
    v.transform((number) => number.replace(/\s/g, '')),
  ),
  phone: text,
  /** The card for withdrawals, unless the user chooses another. */
  extractDefault: flag,
  /** The card for payments, unless the user chooses another. */
  isDefault: flag,
})

export type BankCard = Read<typeof bankCard>

const bankInfo = record({
  /** "DEBIT" or "CREDIT". */
  cardType: text,
  bankName: text,
})

export type BankInfo = Read<typeof bankInfo>

const supportedBank = record({ bankName: needed(text), supportDebitCard: text })

/** Identifies a binding that waits for the code that the bank has sent to the phone. */
const payBinding = record({ requestNo: needed(text) })
const withdrawBinding = record({ requestNo: needed(text), authSn: needed(text) })

type WithdrawBinding = Read<typeof withdrawBinding>

/** A payment from a card, which waits for the code that the bank has sent to the phone. */
interface CardPayment {
  localOrderId: string
  bizSn: string
}

const cardPaid = v.optional(record({ confirm: flag }), { confirm: false })

/** A card that the user has typed, or one that the server knows already by its id. */
interface CardToBind {
  phone: string
  bankNo?: string | null
  bankId?: number | null
}

/** Bank cards, among the ways to pay. */
const payType = 4

/** Withdrawals, and the bank cards that money goes to or comes from. */
export const withdrawService = {
  fetchWithdrawConfig: () => apiGet('/tk/withdraw/config', { data: needed(maybe(withdrawConfig)) }),

  /** For a withdrawal to WeChat, the reply has the `query` to open WeChat with. */
  createUserWithdraw: (payout: Payout, price: Fen, bankId?: number) =>
    apiPost('/tk/user/withdraw/create', {
      body: { type: payoutTypes[payout], price, bankId: bankId ?? null },
      data: payoutRequest,
      timeout: 8000,
    }),

  /** With `extract` 1 the cards for withdrawals, else those for payments. */
  fetchWithdrawBankCards: (extract: 1 | null) =>
    apiGet('/tk/user/bank/list', { query: { extract }, data: listOf(bankCard) }),

  /** Of which bank a card is, and whether it is a debit card. */
  fetchPayBankInfo: (bankNo: string) =>
    apiGet('/pay/bank/info', { agreesBySuccess: true, query: { bankNo }, data: bankInfo }),

  /** The banks whose debit cards can be bound. */
  async fetchSupportedBanks() {
    const banks = await apiGet('/pay/bank/support', { data: listOf(supportedBank) })
    return banks.filter(({ supportDebitCard }) => supportDebitCard === 'Y')
  },

  bindWithdrawBankCard: ({ phone, bankNo = null, bankId = null }: CardToBind) =>
    apiPost('/tk/user/widthdraw/bank/bind', {
      agreesBySuccess: true,
      body: { bankId, bankNo, phone },
      data: withdrawBinding,
      timeout: 8000,
    }),

  confirmWithdrawBankBindRequest: (code: string, { authSn, requestNo }: WithdrawBinding) =>
    apiPost('/tk/user/widthdraw/bank/bind/confirm', {
      agreesBySuccess: true,
      body: { code, authSn, requestNo },
    }),

  bindPayBankCard: ({ phone, bankNo }: CardToBind) =>
    apiPost('/pay/bank/bind', { agreesBySuccess: true, body: { bankNo, payType, phone }, data: payBinding }),

  confirmPayBankBindRequest: (code: string, { requestNo }: Read<typeof payBinding>) =>
    apiPost('/pay/bank/bind/confirm', { agreesBySuccess: true, body: { code, payType, requestNo } }),

  /** Fails unless the server confirms the payment. The server waits for the bank, hence the long timeout. */
  async submitPayConfirm(code: string, { bizSn, localOrderId: orderId }: CardPayment) {
    const { confirm } = await apiPost('/pay/confirm', {
      agreesBySuccess: true,
      body: { code, bizSn, orderId },
      data: cardPaid,
      timeout: 30_000,
    })
    if (!confirm) throw new RequestFailure('', 0)
  },
}
