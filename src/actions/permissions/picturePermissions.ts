import { isPhotoPermissionGranted, requestPhotoPermission } from '#/bridge/photoPermission.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'

const answers = { confirmText: '去开启', cancelText: '我再想想' }

/** Says what the permission is for, before the phone asks for it. `extra` names another permission that is asked for along with it. */
export function confirmOpenAlbumPermission(extra = ''): Promise<boolean> {
  return showTipConfirmDialog(`你没有开启相册${extra}权限，开启后可用于设置头像，保存海报`, answers)
}

export function confirmOpenCameraPermission(): Promise<boolean> {
  return showTipConfirmDialog('你没有开启相机权限，开启后可用于设置头像', answers)
}

/** Whether the user's pictures may be used; asks where that is not settled yet. */
export async function ensureAlbumPermission(extra?: string): Promise<boolean> {
  if (await isPhotoPermissionGranted()) return true
  return (await confirmOpenAlbumPermission(extra)) && requestPhotoPermission()
}
