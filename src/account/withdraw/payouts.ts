import { pushNamedRoute } from '#/navigator/stack.ts'
import { userService } from '#/services/account/UserService.ts'
import type { Payout } from '#/services/account/WithdrawService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { showRealNameAuthDialog } from '#/ui/dialogs/showRealNameAuthDialog.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'

/** Says what the user still has to do before a withdrawal, and leads them there. */
type MissingStep = () => Promise<void>

export interface PayoutDetails {
  payout: Payout
  title: string
  /** The mark of the app that pays, before the title. */
  picture?: string
  /** Under the title; without one, the fee stands there. */
  hint?: string
  done: string
  /** Asks the server what is still missing; returns undefined when the money can be withdrawn. */
  findMissingStep: () => Promise<MissingStep | undefined>
}

/** In the order in which they are offered. The first that the operator allows is chosen. */
export const payouts: PayoutDetails[] = [
  {
    payout: 'wallet',
    title: '转入钱包余额',
    hint: '佣金实时转入商城钱包，可用于购物消费',
    done: '已转入钱包余额',
    findMissingStep: async () => undefined,
  },
  {
    payout: 'bank',
    title: '银行卡到账',
    done: '提现成功',
    async findMissingStep() {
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
    async findMissingStep() {
      if (!(await hasGiven('aliProfile'))) return askForAuth('请【支付宝授权】和【实名】后再申请提现')
      return askForRealName()
    },
  },
  {
    payout: 'weixin',
    title: '微信到账',
    picture: 'share/wx',
    done: '提现成功',
    async findMissingStep() {
      if (!(await userService.hasSocialUser())) return askForAuth('请【微信授权】和【实名】后再申请提现')
      return askForRealName()
    },
  },
]

/** The user is loaded anew only if this seems to be missing. */
async function hasGiven(detail: 'aliProfile' | 'realName'): Promise<boolean> {
  if (!appGlobals.currentUser?.[detail]) await userService.loadCurrentUser()
  return Boolean(appGlobals.currentUser?.[detail])
}

async function askForRealName() {
  return (await hasGiven('realName')) ? undefined : askForAuth('请【实名】后再申请提现', '去实名')
}

function askForAuth(message: string, confirmText = '去授权'): MissingStep {
  return async () => {
    if (await showTipConfirmDialog(message, { title: '提示', confirmText })) void pushNamedRoute('/authPage')
  }
}
