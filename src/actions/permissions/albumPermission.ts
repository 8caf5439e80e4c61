import { isHuaweiDevice } from '#/bridge/isHuaweiDevice.ts'
import { isPhotoPermissionGranted, requestPhotoPermission } from '#/bridge/photoPermission.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'

/** Says what the pictures are needed for, before the phone asks. `extra` names another permission beside theirs. */
export function confirmOpenAlbumPermission(extra = ''): Promise<boolean> {
  return showTipConfirmDialog(`你没有开启相册${extra}权限，开启后可用于上传头像和证件照片，保存海报`, {
    confirmText: '去开启',
    cancelText: '我再想想',
  })
}

/** Whether the user may choose one of their pictures. Only on phones of Huawei that needs a permission. */
export async function ensureAlbumPermission(extra?: string): Promise<boolean> {
  if (!(await isHuaweiDevice()) || (await isPhotoPermissionGranted())) return true
  return (await confirmOpenAlbumPermission(extra)) && requestPhotoPermission()
}
