import type { AppLauncherPlugin } from '@capacitor/app-launcher'
import { isNotBlank } from '#/lib/texts.ts'
import { appLog } from '#/net/appLog.ts'
import { phonePlugin, pretendedPhone } from './phonePlugin.ts'

/** A browser opens web addresses only; it has no other apps. */
const launcher = phonePlugin<AppLauncherPlugin>('AppLauncher', {
  canOpenUrl: ({ url }) => ({ value: pretendedPhone().installed.includes(url) }),
  openUrl({ url }) {
    if (/^https?:/.test(url)) window.open(url, '_blank', 'noopener')
    return { completed: true }
  },
})

/** An address of the web or of an app. The schemes left out reach into the phone or into this application. */
const outsideAddress = /^(?!(javascript|data|blob|file|content):)[a-z][a-z\d+.-]*:\S/i

/** Opens an address in its app or in the phone's browser. Returns whether there was one for it. */
export async function openOutside(address: string): Promise<boolean> {
  if (!outsideAddress.test(address)) return false
  try {
    return (await launcher.openUrl({ url: address })).completed
  } catch (error) {
    appLog('openOutside', error)
    return false
  }
}

/** Whether the phone has the app with this package name. */
export async function findInstalledApp(packageName: string): Promise<boolean> {
  if (!isNotBlank(packageName)) return false
  try {
    return (await launcher.canOpenUrl({ url: packageName })).value
  } catch (error) {
    appLog('findInstalledApp', error)
    return false
  }
}
