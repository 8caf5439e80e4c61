import { isPhotoPermissionGranted, requestPhotoPermission } from '#/bridge/photoPermission.ts'
import { savePicture } from '#/bridge/savePicture.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'
import { confirmOpenAlbumPermission } from '../permissions/picturePermissions.ts'
import { drawPoster } from './drawPoster.ts'

/** Saves a poster among the phone's pictures, after asking for the right to them. */
export async function savePoster(view: HTMLElement) {
  const isAllowed = await askServer(isPhotoPermissionGranted)
  if (isAllowed === undefined) return
  if (!isAllowed && !(await confirmOpenAlbumPermission())) return
  const isSaved = await askServer(
    async () => {
      if (!isAllowed && !(await requestPhotoPermission())) return false
      await savePicture(await drawPoster(view))
      return true
    },
    { text: '加载中', insteadOfReason: '保存失败' },
  )
  if (isSaved !== undefined) showToast(isSaved ? '保存成功' : '保存失败')
}
