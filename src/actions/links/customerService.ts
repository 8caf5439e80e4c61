/*
 * Leads to customer service in WeChat after the user has confirmed, and sends menu entries with
 * any other address to the ordinary link handling.
 */
import { weChat } from '#/bridge/weChat.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { type LinkItem, openDiyLinkWithLogin } from './openDiyLink.ts'

async function openWeChatCustomerService() {
  const { ewCropId, ewKfId } = appGlobals.config
  const chat = weChat.openCustomerService({ corpId: ewCropId, url: ewKfId })
  // A rejected call counts like the answer false, so both end in the toast and neither throws.
  const isOpen = await chat.then(({ value }) => value).catch(() => false)
  if (!isOpen) showToast('请先安装微信')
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
