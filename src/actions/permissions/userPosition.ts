import { locateDevice, type Position, requestLocationPermission } from '#/bridge/location.ts'
import { openAppSettingsPage } from '#/bridge/permissions.ts'
import { appService } from '#/services/AppService.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { showToast } from '#/ui/showToast.tsx'

/**
 * Where the user is; nothing when they keep it to themselves or the phone can't tell. Without the right to
 * know it, `question` says first what it is good for. `page` stands in the operator's log.
 */
export async function askForPosition(page: string, question: string): Promise<Position | undefined> {
  const isAllowed =
    (await requestLocationPermission()) ||
    (await showTipConfirmDialog(question, { confirmText: '是', cancelText: '否' }))
  if (!isAllowed) return undefined
  try {
    return await locateDevice()
  } catch (error) {
    await tellWhyNotLocated(page, error)
  }
}

/** A phone that does not tell the position is a matter of its location service or of a right in its settings. */
export async function tellWhyNotLocated(page: string, error: unknown) {
  const reason = String((error as Partial<Error>).message)
  void appService.postClientLog(`[${page}]${reason}`)
  if (!/permanently denied|permissions are denied/.test(reason)) {
    return showToast('手机定位服务未开启，下拉通知栏开启定位服务')
  }
  const wantsSettings = await showTipConfirmDialog('定位权限被拒绝，是否前往设置开启定位权限？', {
    cancelText: '取消',
    confirmText: '去设置',
  })
  if (wantsSettings) await openAppSettingsPage()
}
