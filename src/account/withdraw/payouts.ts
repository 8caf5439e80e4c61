import { pushNamedRoute } from '#/navigator/stack.ts'
import { userService } from '#/services/account/UserService.ts'
import type { Payout } from '#/services/account/WithdrawService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { showRealNameAuthDialog } from '#/ui/dialogs/showRealNameAuthDialog.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'

/** Asks the user for what a payout still needs, and leads them there. */
type Demand = () => Promise<void>

export interface PayoutDetails {
  payout: Payout
  title: string
  /** The mark of the app that pays, before the title. */
  picture?: string
  /** Under the title; without one, the fee stands there. */
  hint?: string
  done: string
  /** Asks the server what is still needed; nothing when the money can go. */
  findDemand: () => Promise<Demand | undefined>
}

/** In the order in which they are offered. The first that the operator allows is chosen. */
export const payouts: PayoutDetails[] = [
  {
    payout: 'wallet',
    title: '转入钱包余额',
    hint: '佣金实时转入商城钱包，可用于购物消费',
    done: '已转入钱包余额',
    findDemand: async () => undefined,
  },
  {
    payout: 'bank',
    title: '银行卡到账',
    done: '提现成功',
    async findDemand() {
      const card = await userService.fetchUserCard()
      if (card.contractPath) return undefined
      return () => showRealNameAuthDialog('需要实名认证并且绑定银行卡后方可提现')
    },
  },
  {
    payout: 'alipay',
    title: '支付宝到账',
    picture: 'share/alipay',
    done: '提现成功',
    async findDemand() {
      await userService.loadCurrentUser()
      if (!appGlobals.currentUser?.aliProfile) return demandAuth('请【支付宝授权】和【实名】后再申请提现')
      return demandRealName()
    },
  },
  {
    payout: 'weixin',
    title: '微信到账',
    picture: 'share/wx',
    done: '提现成功',
    async findDemand() {
      const [hasWeChat] = await Promise.all([userService.hasSocialUser(), userService.loadCurrentUser()])
      if (!hasWeChat) return demandAuth('请【微信授权】和【实名】后再申请提现')
      return demandRealName()
    },
  },
]

function demandRealName() {
  return appGlobals.currentUser?.realName ? undefined : demandAuth('请【实名】后再申请提现', '去实名')
}

function demandAuth(message: string, confirmText = '去授权'): Demand {
  return async () => {
    if (await showTipConfirmDialog(message, { title: '提示', confirmText })) void pushNamedRoute('/authPage')
  }
}
