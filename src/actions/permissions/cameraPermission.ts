import { openAppSettingsPage } from '#/bridge/phoneSettings.ts'
import { askForCamera } from '#/bridge/pickImage.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'

/** Asks a user who has denied the camera whether they want to allow it in the phone's settings. */
export function confirmOpenCameraPermission(): Promise<boolean> {
  return showTipConfirmDialog('你没有开启相机权限，开启后可用于拍摄头像和证件照片', {
    confirmText: '去开启',
    cancelText: '我再想想',
  })
}

/** Whether photos may be taken. After a denial the user can go on to the phone's settings. */
export async function ensureCameraPermission(): Promise<boolean> {
  if (await askForCamera()) return true
  if (await confirmOpenCameraPermission()) await openAppSettingsPage()
  return false
}
