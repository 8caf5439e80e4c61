import { toDataUrl } from '#/net/toDataUrl.ts'
import { loadPicture } from './loadPicture.ts'

/** In dots: as much as WeChat takes, and sharp on every phone. */
const width = 1080

/** Draws a view as it shows. Fails when one of its pictures can't be loaded. */
export async function drawPoster(view: HTMLElement): Promise<Blob> {
  const { domToBlob } = await import('modern-screenshot')
  const pictures = await loadPictures(view)
  return domToBlob(view, {
    scale: width / view.offsetWidth,
    type: 'image/jpeg',
    quality: 0.92,
    fetchFn: async (address) => pictures.get(address) ?? false,
  })
}

/** Left to itself, the library draws nothing in place of a picture that fails. */
async function loadPictures(view: HTMLElement) {
  const load = async ({ src }: HTMLImageElement) => [src, await toDataUrl(await loadPicture(src))] as const
  return new Map(await Promise.all([...view.querySelectorAll('img')].map(load)))
}
