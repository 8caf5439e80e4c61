import { weChat } from '#/bridge/weChat.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { type LinkItem, openDiyLinkWithLogin } from './openDiyLink.ts'

export async function openWeChatCustomerService() {
  const { ewCropId, ewKfId } = appGlobals.config
  await weChat.openCustomerService({ corpId: ewCropId, url: ewKfId })
}

export async function confirmContactWeChatService() {
  const wanted = await showTipConfirmDialog('联系微信客服', { confirmText: '去联系>' })
  if (wanted) await openWeChatCustomerService()
}

/** A menu entry that may stand for customer service. */
export async function openCustomerServiceEntry(item: LinkItem) {
  if (item.url === '/customer') return confirmContactWeChatService()
  await openDiyLinkWithLogin(item)
}
