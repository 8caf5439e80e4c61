import { Capacitor } from '@capacitor/core'
import { Media } from '@capacitor-community/media'
import { toDataUrl } from '#/lib/toDataUrl.ts'

/** Where our pictures lie in the phone's gallery. */
const album = 'Vantrel'

/** Adds a picture to the phone's gallery; a browser downloads it. */
export async function savePicture(picture: Blob) {
  const address = await toDataUrl(picture)
  if (!Capacitor.isNativePlatform()) return download(address)
  const { path } = await Media.getAlbumsPath()
  // Refused when there is one already.
  await Media.createAlbum({ name: album }).catch(() => {})
  await Media.savePhoto({ path: address, albumIdentifier: `${path}/${album}` })
}

function download(address: string) {
  const link = document.createElement('a')
  link.href = address
  link.download = `${album}-${Date.now()}.jpg`
  link.click()
}
