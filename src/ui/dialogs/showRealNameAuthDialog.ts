import { pushNamedRoute } from '#/navigator/stack.ts'
import { showTipConfirmDialog } from './showTipConfirmDialog.tsx'

/** Leads a user who has signed no contract yet to where they prove who they are and sign one. */
export async function showRealNameAuthDialog(message = '需要实名认证签署合同后方可加盟') {
  const options = { title: '实名认证', confirmText: '去认证', dismissible: false }
  if (await showTipConfirmDialog(message, options)) void pushNamedRoute('/shopAuthPage')
}
