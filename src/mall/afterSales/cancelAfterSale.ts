/*
 * Has the server cancel an after-sale request once the user has confirmed; the success toast
 * appears only if askServer brings back something truthy.
 */
import { afterSaleService } from '#/services/mall/AfterSaleService.ts'
import { askServer } from '#/ui/askServer.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { showToast } from '#/ui/showToast.tsx'

export async function cancelAfterSaleWithConfirm(id: number) {
  if (!(await showTipConfirmDialog('确定要取消此申请吗？', { title: '提示', spends: true }))) return
  if (await askServer(() => afterSaleService.cancelAfterSale(id), { refusal: '取消失败' }))
    showToast('已取消申请')
}
