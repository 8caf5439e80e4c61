import { spawnSync } from 'node:child_process'
import { accessSync, constants } from 'node:fs'
import { delimiter, join } from 'node:path'
import { chromium } from '@playwright/test'

/** What stands on the PATH, the lightest first: it has no windows and starts several times faster. */
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'microsoft-edge',
]

/** Macs and Windows have Chrome and Edge on no PATH. */
const programs: Partial<Record<NodeJS.Platform, string[]>> = {
  darwin: ['Google Chrome', 'Chromium', 'Microsoft Edge'].map(
    (name) => `/Applications/${name}.app/Contents/MacOS/${name}`,
  ),
  win32: ['Google/Chrome/Application/chrome.exe', 'Microsoft/Edge/Application/msedge.exe'].flatMap(
    (program) =>
      ['ProgramFiles', 'ProgramFiles(x86)', 'LOCALAPPDATA'].map((folder) =>
        join(process.env[folder] ?? '', program),
      ),
  ),
}

function findChromium(): string | undefined {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH
  const folders = (process.env.PATH ?? '').split(delimiter)
  return [
    chromium.executablePath(),
    ...folders.flatMap((folder) => names.map((name) => join(folder, name))),
    ...(programs[process.platform] ?? []),
  ].find(isExecutable)
}

function isExecutable(path: string) {
  try {
    accessSync(path, constants.X_OK)
    return true
  } catch {
    return false
  }
}

/** Debian's packages for root, who may install them; Playwright's own browser for everybody else. */
const installations = [
  ...(process.platform === 'linux' && process.getuid?.() === 0
    ? ['apt-get update -qq && apt-get install -y -qq chromium-headless-shell fonts-noto-cjk']
    : []),
  'npx playwright install --with-deps --no-shell chromium',
  // Who can't install the packages that it needs may have them already.
  'npx playwright install --no-shell chromium',
]

/** The machine's Chromium, Chrome or Edge. Where there is none, one is installed. */
export function requireChromium([installation, ...others] = installations): string {
  const found = findChromium()
  if (found) return found
  if (!installation)
    throw new Error('The tests need Chromium: install it, or name its file in CHROMIUM_PATH.')
  console.log(`Installing Chromium: ${installation}`)
  spawnSync(installation, { shell: true, stdio: 'inherit' })
  return requireChromium(others)
}
