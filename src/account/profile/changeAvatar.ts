import { ensureAlbumPermission } from '#/actions/permissions/picturePermissions.ts'
import { isHuaweiDevice } from '#/bridge/photoPermission.ts'
import { pickImageFromSource } from '#/bridge/pickImage.ts'
import { userService } from '#/services/account/UserService.ts'
import { uploadPicture } from '#/services/uploadFileData.ts'
import { askServer } from '#/ui/askServer.ts'
import { showChoiceSheet } from '#/ui/dialogs/showChoiceSheet.tsx'
import { cropAvatar } from './cropAvatar.tsx'

/** Lets the user take or choose a picture, cut it and show it to others. */
export async function changeAvatar() {
  const choice = await showChoiceSheet(['拍照', '相册'])
  if (choice === undefined) return
  if ((await isHuaweiDevice()) && !(await ensureAlbumPermission('和相机'))) return
  const picture = await pickImageFromSource(choice === 0 ? 'camera' : 'gallery')
  const avatar = picture && (await cropAvatar(picture))
  if (!avatar) return
  await askServer(async () => userService.updateMemberUser({ avatar: await uploadPicture(avatar) }), {
    failure: '修改失败',
  })
}
