import type { AppLauncherPlugin } from '@capacitor/app-launcher'
import { appLog } from '#/net/appLog.ts'
import { isNotBlank } from '#/net/format.ts'
import { phonePlugin, pretendedPhone } from './phonePlugin.ts'

/** Opens links outside of the application. A browser opens web addresses only; it has no other apps. */
export const appLauncher = phonePlugin<AppLauncherPlugin>('AppLauncher', {
  canOpenUrl: ({ url }) => ({ value: url.includes(':') || pretendedPhone().installed.includes(url) }),
  openUrl({ url }) {
    if (/^https?:/.test(url)) window.open(url, '_blank', 'noopener')
    return { completed: true }
  },
})

/** Whether the phone has the app with this package name. */
export async function findInstalledApp(packageName: string): Promise<boolean> {
  if (!isNotBlank(packageName)) return false
  try {
    return (await appLauncher.canOpenUrl({ url: packageName })).value
  } catch (error) {
    appLog('findInstalledApp', error)
    return false
  }
}
