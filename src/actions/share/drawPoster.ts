import { toDataUrl } from '#/lib/toDataUrl.ts'
import { loadFile } from '#/net/loadFile.ts'

/** In dots: as much as WeChat takes, and sharp on every phone. */
const width = 1080

/**
 * Draws a view as it shows. A picture that can't be loaded is left out where it is marked `data-optional`;
 * without any other there is no poster.
 */
export async function drawPoster(view: HTMLElement): Promise<Blob> {
  const { domToBlob } = await import('modern-screenshot')
  const pictures = [...view.querySelectorAll('img')]
  const loaded = new Map(await Promise.all(pictures.map(load)))
  const missing = pictures.filter(({ src }) => !loaded.get(src))
  for (const picture of missing) picture.hidden = true
  // Else those that have only just arrived would be drawn as grey boxes, or pale.
  for (const picture of pictures) {
    picture.dataset.state ??= 'loaded'
    picture.style.animation = 'none'
  }
  try {
    return await domToBlob(view, {
      scale: width / view.offsetWidth,
      type: 'image/jpeg',
      quality: 0.92,
      backgroundColor: '#ffffff',
      fetchFn: async (address) => loaded.get(address) ?? false,
    })
  } finally {
    for (const picture of missing) picture.hidden = false
  }
}

/** Left to itself, the library draws nothing in place of a picture that fails. */
async function load({ src, dataset }: HTMLImageElement) {
  try {
    return [src, await toDataUrl(await loadFile(src))] as const
  } catch (error) {
    if (!('optional' in dataset)) throw error
    return [src, ''] as const
  }
}
