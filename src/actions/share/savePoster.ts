import { savePicture } from '#/bridge/savePicture.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'
import { drawPoster } from './drawPoster.ts'

/** Saves a poster among the phone's pictures. */
export async function savePoster(view: HTMLElement) {
  const isSaved = await askServer(async () => savePicture(await drawPoster(view)), {
    text: '加载中',
    insteadOfReason: '保存失败',
  })
  if (isSaved) showToast('保存成功')
}
