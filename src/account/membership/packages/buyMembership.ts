import { pushRouteRequiringLogin } from '#/actions/login/loginGate.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { userService } from '#/services/account/UserService.ts'
import type { ShopMemberGroup, ShopMemberPackage } from '#/store/memberships.ts'
import { askServer } from '#/ui/askServer.ts'
import { showRealNameAuthDialog } from '#/ui/dialogs/showRealNameAuthDialog.ts'
import { showToast } from '#/ui/showToast.tsx'

interface Purchase {
  group: ShopMemberGroup
  chosen: ShopMemberPackage
  /** Who gets the membership, if not the user. */
  other: ArgumentsOf<'/openShop'>['user']
}

/** Opens the cashier, provided that the future member has signed a contract. Returns whether it was opened. */
export async function openShopCashier({ group, chosen, other }: Purchase): Promise<boolean> {
  const card = await askServer(() => userService.fetchUserCard(other?.uid))
  if (!card) return false
  if (!card.contractPath) {
    if (other) showToast(`提醒用户${other.showName}完成实名认证`)
    else void showRealNameAuthDialog()
    return false
  }
  const { rechargeId, money, validDate } = chosen
  await pushNamedRoute('/cashierPage', {
    rechargeId,
    platform: group.platform,
    price: money,
    // The memberships sold here are all for a year.
    rechargeType: 0,
    valid: validDate,
    user: other,
  })
  return true
}

/** Only members of a high grade help others to a membership. */
export function askToJoinFirst() {
  return showRealNameAuthDialog('需要加盟会员后方可帮助用户加盟', '去加盟', () => {
    void pushRouteRequiringLogin('/openShop', { index: 0 })
  })
}
