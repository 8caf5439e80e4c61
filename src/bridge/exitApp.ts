import { App } from '@capacitor/app'

/** Closes the application. A browser does not let a page do that: there it stays open. */
export async function exitApp() {
  await App.exitApp().catch(() => {})
}
