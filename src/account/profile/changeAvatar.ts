/*
 * Carries a new avatar from the choice of source through permissions, picking and cropping to the
 * upload. Each step can end the chain quietly by yielding nothing.
 */
import { ensureAlbumPermission } from '#/actions/permissions/albumPermission.ts'
import { ensureCameraPermission } from '#/actions/permissions/cameraPermission.ts'
import { pickImageFromSource } from '#/bridge/pickImage.ts'
import { userService } from '#/services/account/UserService.ts'
import { uploadPicture } from '#/services/uploadFileData.ts'
import { askServer } from '#/ui/askServer.ts'
import { showChoiceSheet } from '#/ui/dialogs/showChoiceSheet.tsx'
import { cropAvatar } from './cropAvatar.tsx'

/**
 * Positions match the sheet's choices: 1 is 拍照 and 2 is 相册. Index 0 is undefined, which ends the
 * flow.
 */
const sources = [undefined, 'camera', 'gallery'] as const

/** Lets the user take or choose a picture, cut it and show it to others. */
export function changeAvatar() {
  showChoiceSheet((choice) => void takeAvatarFrom(sources[choice]), ['拍照', '相册'])
}

async function takeAvatarFrom(source: (typeof sources)[number]) {
  if (!source || !(await ensureAlbumPermission('和相机'))) return
  if (source === 'camera' && !(await ensureCameraPermission())) return
  const picture = await pickImageFromSource(source)
  const avatar = picture && (await cropAvatar(picture))
  if (!avatar) return
  // The upload must finish first, as its result is the avatar value sent in the update.
  await askServer(async () => userService.updateMemberUser({ avatar: await uploadPicture(avatar) }), {
    insteadOfReason: '修改失败',
  })
}
