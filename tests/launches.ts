import type { Page } from './test.ts'

/** What an outside app is handed: a link, a page of a mini program, or a text to share. */
interface Launch {
  url?: string
  userName?: string
  path?: string
  text?: string
}

/** Notes from now on what the application hands to outside apps. */
export function noteLaunches(page: Page): Launch[] {
  const launches: Launch[] = []
  page.on('console', async (message) => {
    if (!/AppLauncher.openUrl|WeChat.(launchMiniProgram|shareText)/.test(message.text())) return
    launches.push(await message.args()[1]?.jsonValue())
  })
  return launches
}
