/*
 * Gets the permission for photos first, so that no poster is drawn in vain, then draws and saves
 * it.
 */
import { isPhotoPermissionGranted, requestPhotoPermission } from '#/bridge/photoPermission.ts'
import { savePicture } from '#/bridge/savePicture.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'
import { confirmOpenAlbumPermission } from '../permissions/albumPermission.ts'
import { drawPoster } from './drawPoster.ts'

/** Saves a poster among the phone's pictures. */
export async function savePoster(view: HTMLElement) {
  if (!(await isPhotoPermissionGranted())) {
    // Who declines here has decided so and gets no message; a refusal in the phone's own request
    // is reported as a failure.
    if (!(await confirmOpenAlbumPermission())) return
    if (!(await requestPhotoPermission())) return showToast('保存失败')
  }
  const isSaved = await askServer(async () => savePicture(await drawPoster(view)), {
    text: '加载中',
    insteadOfReason: '保存失败',
  })
  if (isSaved) showToast('保存成功')
}
