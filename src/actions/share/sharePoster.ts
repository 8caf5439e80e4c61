import { askServer } from '#/ui/askServer.ts'
import { drawPoster } from './drawPoster.ts'
import { showShareSheet } from './showShareSheet.tsx'

/** Offers a poster to other apps. Those that take no picture get the text. */
export async function sharePoster(view: HTMLElement, text: string) {
  const picture = await askServer(() => drawPoster(view), { text: '加载中', insteadOfReason: '分享失败' })
  if (picture) void showShareSheet(picture, text)
}
