import { showTipConfirmDialog } from './showTipConfirmDialog.tsx'

/** Tells what the right to the phone's pictures is good for, before the phone asks. `others` names more rights. */
export function confirmOpenAlbumPermission(others = '') {
  return showTipConfirmDialog(`你没有开启相册${others}权限，开启后可用于设置头像，保存海报`, {
    confirmText: '去开启',
    cancelText: '我再想想',
  })
}
