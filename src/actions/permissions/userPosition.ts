import { locateDevice, type Position, requestLocationPermission } from '#/bridge/location.ts'
import { openAppSettingsPage } from '#/bridge/phoneSettings.ts'
import { appService } from '#/services/AppService.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { showToast } from '#/ui/showToast.tsx'

/**
 * Where the user is; undefined when they refuse or the phone can't find out. Without the permission, `question` first
 * says what the position is for. The operator's log names the `page`.
 */
export async function askForPosition(page: string, question: string): Promise<Position | undefined> {
  const isAllowed =
    (await requestLocationPermission()) ||
    (await showTipConfirmDialog(question, { confirmText: '是', cancelText: '否' }))
  if (!isAllowed) return undefined
  try {
    return await locateDevice()
  } catch (error) {
    await showLocationFailure(page, error)
  }
}

/** Shows why the phone gave no position: its location service is off, or its settings deny the permission. */
export async function showLocationFailure(page: string, error: unknown) {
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
