import { nextId } from '../../nextId.ts'
import { hour } from '../../times.ts'
import type { Account } from '../Account.ts'
import { bookMoney } from '../ledgers.ts'
import { offerPayOrders, payStatus } from './payOrders.ts'

/** Money that the user wants to pay into the wallet, in fen. It is in there once it is paid. */
export interface AskedRecharge {
  /** Also the id of its pay order. */
  id: number
  payPrice: number
  bonusPrice: number
  createTime: number
  isPaid: boolean
}

/** Above the pay orders of all that is sold. */
const firstId = 1_000_000

export function askForRecharge({ recharges }: Account, payPrice: number, bonusPrice: number) {
  const id = nextId(recharges, firstId)
  recharges.push({ id, payPrice, bonusPrice, createTime: Date.now(), isPaid: false })
  return id
}

offerPayOrders((account, payOrderId) => {
  const recharge = account.recharges.find(({ id }) => id === payOrderId)
  if (!recharge) return undefined
  const { id, payPrice, bonusPrice, createTime, isPaid } = recharge
  const orderNo = `R${createTime}${id}`
  return {
    id,
    orderNo,
    price: payPrice,
    subject: '钱包余额充值',
    merchantOrderId: 0,
    status: isPaid ? payStatus.paid : payStatus.open,
    expireTime: createTime + 2 * hour,
    onPaid(payChannelName) {
      recharge.isPaid = true
      bookMoney(account, '充值', payPrice + bonusPrice, {
        payPrice,
        bonusPrice,
        refundStatus: 0,
        payChannelName,
        payOrderChannelOrderNo: orderNo,
      })
    },
  }
})
