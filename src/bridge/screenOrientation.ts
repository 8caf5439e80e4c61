import { ScreenOrientation } from '@capacitor/screen-orientation'
import { appLog } from '#/net/appLog.ts'

/** Turns the screen, whichever way the phone is held. A browser may refuse. */
export async function turnScreen(orientation: 'landscape' | 'portrait') {
  await ScreenOrientation.lock({ orientation }).catch((error) => appLog('turnScreen', error))
}
