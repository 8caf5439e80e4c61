import { appLauncher, findInstalledApp } from '#/bridge/appLauncher.ts'
import { targetAppForUrl, toAppSchemeUrl } from '#/bridge/outsideApps.ts'
import { showToast } from '../showToast.tsx'

/** Opens a link in its app, or says that the app is missing. */
export async function openSchemeLinkInApp(target: string) {
  const url = toAppSchemeUrl(target)
  if (!url) return
  if (!(await findInstalledApp(targetAppForUrl(url).packageName))) tellMissingApp(url)
  else if ((await appLauncher.canOpenUrl({ url })).value) await appLauncher.openUrl({ url })
}

export function tellMissingApp(link: string) {
  showToast(`${targetAppForUrl(link).name}APP未安装`)
}
