/*
 * Asks the user first and the server second, then tells the outcome in a toast. One text serves
 * both a refusal and a failed request.
 */
import { baodanService } from '#/services/activities/BaodanService.ts'
import { askServer } from '#/ui/askServer.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { showFailure } from '../showFailure.ts'

/** Gives up a sign-up if the user is sure. Returns whether it is cancelled. */
export async function cancelBaodan(userEventId: string): Promise<boolean> {
  const isSure = await showTipConfirmDialog('取消后名额将被释放，确定取消报名吗？', {
    title: '取消报名',
    cancelText: '再想想',
    confirmText: '确定取消',
    spends: true,
  })
  // Nothing has been sent yet, so the sign-up stays as it was.
  if (!isSure) return false
  const failure = '取消失败，请重试'
  const isCancelled = await askServer(() => baodanService.cancelBaodan(userEventId), {
    refusal: failure,
    showFailure: showFailure(failure),
  })
  if (isCancelled) showToast('已取消报名')
  // Whatever is not exactly true counts as not cancelled, which keeps the result a plain boolean
  // for the caller.
  return isCancelled === true
}
