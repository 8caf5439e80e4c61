import { openMiniProgram } from '#/actions/platforms/openMiniProgram.ts'
import { settings } from '#/settings.ts'
import { askServer } from '#/ui/askServer.ts'

/** Taobao's mini program for food delivery. Waits a second, so that the user can read what opens. */
export async function openTaobaoFlashMiniProgram(path: string) {
  const text = '正在打开淘宝闪购小程序'
  const isHere = await askServer(() => new Promise<void>((resolve) => setTimeout(resolve, 1000)), { text })
  if (isHere) await openMiniProgram({ account: settings.miniPrograms.taobaoFlash, path, text })
}
