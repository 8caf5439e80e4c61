import type { AndroidSettings } from 'capacitor-native-settings'
import { appLog } from '#/net/appLog.ts'
import { phonePlugin } from './phonePlugin.ts'

interface NativeSettingsPlugin {
  openAndroid(options: { option: `${AndroidSettings}` }): Promise<unknown>
}

const nativeSettings = phonePlugin<NativeSettingsPlugin>('NativeSettings', { openAndroid: () => {} })

async function openPage(option: `${AndroidSettings}`) {
  await nativeSettings.openAndroid({ option }).catch((error) => appLog('settings', error))
}

/** Opens the page of this application in the phone's settings, with its permissions. */
export const openAppSettingsPage = () => openPage('application_details')

/** Opens the page with the notifications of this application. */
export const openNotificationSettings = () => openPage('app_notification')
