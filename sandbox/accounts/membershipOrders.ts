import { memberLevels } from '../data/account/memberLevels.ts'
import { day, minute, timeText } from '../times.ts'
import type { Account } from './Account.ts'
import { offerPayOrders, type PayOrder, payStatus } from './mall/payOrders.ts'

/** Begins far above the ids of other areas. */
const firstId = 7_000_000
const orders: { order: PayOrder; payer: Account }[] = []

offerPayOrders(
  (account, id) => orders.find(({ order, payer }) => payer === account && order.id === id)?.order,
)

export const findMembershipOrder = (id: number) => orders[id - firstId]?.order

interface Purchase {
  rechargeId: string
  /** 0: for a year, whatever the package says. */
  type: number
}

/** Once it is paid, the member has the grade, and until when. Undefined for a package that is not on offer. */
export function orderMembership(payer: Account, member: Account, { rechargeId, type }: Purchase) {
  for (const { name, key, expKey, list } of memberLevels) {
    const bought = list.find((one) => one.rechargeId === rechargeId)
    if (!bought?.money) continue
    const id = firstId + orders.length
    const order: PayOrder = {
      id,
      status: payStatus.open,
      merchantOrderId: 0,
      orderNo: `M${id}`,
      subject: `开通${name}`,
      price: Math.round(bought.money * 100),
      expireTime: Date.now() + 30 * minute,
      onPaid() {
        order.status = payStatus.paid
        const expiry = timeText(Date.now() + (type === 0 ? 365 : bought.validDate) * day)
        Object.assign(member.memberships, { [key]: bought.grade, [expKey]: expiry })
      },
    }
    orders.push({ order, payer })
    return order
  }
}
