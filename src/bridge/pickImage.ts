import { Camera } from '@capacitor/camera'
import { Capacitor } from '@capacitor/core'
import { appLog } from '#/net/appLog.ts'

/** Whether photos may be taken; asks the user where that is still open. A browser asks by itself. */
export async function askForCamera(): Promise<boolean> {
  if (!Capacitor.isNativePlatform()) return true
  return (await Camera.requestPermissions({ permissions: ['camera'] })).camera === 'granted'
}

/** A second tap opens no other choice. */
let isChoosing = false

/** Lets the user take or choose one picture; undefined when the user gives up. `quality` goes from 0 to 100. */
export async function pickImageFromSource(source: 'camera' | 'gallery', quality?: number) {
  if (isChoosing) return undefined
  isChoosing = true
  try {
    const media =
      source === 'camera'
        ? await Camera.takePhoto({ quality, includeMetadata: true, webUseInput: true })
        : (await Camera.chooseFromGallery({ quality, includeMetadata: true, limit: 1 })).results[0]
    return media?.webPath ? await readFile(media.webPath) : undefined
  } catch (error) {
    appLog('pickImageFromSource', error)
    return undefined
  } finally {
    isChoosing = false
  }
}

async function readFile(address: string): Promise<File> {
  const picture = await (await fetch(address)).blob()
  URL.revokeObjectURL(address)
  // When the phone sends the picture it cuts each letter of the name down to one byte, which may end the line.
  const name = decodeURIComponent(address.split('/').at(-1) ?? '').replace(/[^\w.-]/g, '_')
  const ending = /\/(\w+)/.exec(picture.type)?.[1] ?? 'jpeg'
  return new File([picture], name.includes('.') ? name : `${name}.${ending}`, { type: picture.type })
}
