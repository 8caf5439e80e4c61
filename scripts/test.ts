import { spawnSync } from 'node:child_process'
import { readFileSync, rmSync } from 'node:fs'

/** Everything that has to hold before a change lands: types, lint and format, rules, the browser. */
const steps = [
  // Lays a build for a made-up server into a new Android project, as far as that goes without its SDK.
  ...(process.env.CI ? ['VITE_SERVER_ORIGIN=https://shop.example npm run android'] : []),
  'npm run check',
  'vitest run --reporter=default --reporter=json --outputFile.json=test-results/rules.json',
  'vite build',
  'vite build --mode gallery',
  'playwright test',
]

rmSync('test-results', { recursive: true, force: true })
const failed = steps.find((step) => spawnSync(step, { shell: true, stdio: 'inherit' }).status !== 0)

const rules = readReport('test-results/rules.json')
const browser = readReport('test-results/browser.json').stats
const passedCount = (rules.numPassedTests ?? 0) + (browser?.expected ?? 0) + (browser?.flaky ?? 0)
const failedCount = (rules.numFailedTests ?? 0) + (browser?.unexpected ?? 0)
if (failed) console.error(`\nFailed: ${failed}`)
console.log(`${passedCount} passed, ${failedCount} failed`)
process.exit(failed ? 1 : 0)

interface Report {
  numPassedTests?: number
  numFailedTests?: number
  stats?: { expected: number; flaky: number; unexpected: number }
}

function readReport(file: string): Report {
  try {
    return JSON.parse(readFileSync(file, 'utf8'))
  } catch {
    return {}
  }
}
