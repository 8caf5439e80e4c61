import { pushNamedRoute } from '#/navigator/stack.ts'
import { showTipConfirmDialog } from './showTipConfirmDialog.tsx'

const openShopAuth = () => void pushNamedRoute('/shopAuthPage')

/** Leads a user who has signed no contract yet to where they prove who they are and sign one, or to what else is missing. */
export async function showRealNameAuthDialog(
  message = '需要实名认证签署合同后方可加盟',
  confirmText = '去认证',
  onConfirm = openShopAuth,
) {
  if (await showTipConfirmDialog(message, { title: '实名认证', confirmText, dismissible: false })) onConfirm()
}
