import { spawnSync } from 'node:child_process'
import { readFileSync, rmSync } from 'node:fs'

/** Everything that has to hold before a change lands: types, lint and format, rules, the browser. */
const steps = [
  // Lays a build for a made-up server into a new Android project, as far as that goes without its SDK.
  ...(process.env.CI ? ['VITE_SERVER_ORIGIN=https://shop.example npm run android'] : []),
  'npm run check',
  'vitest run --reporter=default --reporter=json --outputFile.json=test-results/rules.json',
  'npm run simulate -- -n 100',
  'vite build',
  'vite build --mode gallery',
  'playwright test',
  // No other test opens the application as the measurements do.
  ...(process.env.CI ? ['npm run bench opening'] : []),
]

rmSync('test-results', { recursive: true, force: true })
const failed = steps.find((step) => spawnSync(step, { shell: true, stdio: 'inherit' }).status !== 0)

const rules: RulesReport = readReport('test-results/rules.json')
const browser: BrowserReport = readReport('test-results/browser.json')
const { expected = 0, flaky = 0, unexpected = 0 } = browser.stats ?? {}
if (failed) console.error(`\nFailed: ${failed}`)
console.log(
  `${(rules.numPassedTests ?? 0) + expected + flaky} passed, ${(rules.numFailedTests ?? 0) + unexpected} failed`,
)
const late = (browser.suites ?? []).flatMap(passedAtSecondTry)
if (late.length > 0) console.log(`Passed only at the second try: ${late.join(', ')}`)
process.exit(failed ? 1 : 0)

interface RulesReport {
  numPassedTests?: number
  numFailedTests?: number
}

interface BrowserReport {
  stats?: { expected: number; flaky: number; unexpected: number }
  suites?: Suite[]
}

interface Suite {
  suites?: Suite[]
  specs: { file: string; line: number; tests: { status: string }[] }[]
}

/** Where the tests stand that failed first. */
function passedAtSecondTry({ suites = [], specs }: Suite): string[] {
  const late = specs.filter(({ tests }) => tests.some(({ status }) => status === 'flaky'))
  return [...late.map(({ file, line }) => `${file}:${line}`), ...suites.flatMap(passedAtSecondTry)]
}

function readReport(file: string) {
  try {
    return JSON.parse(readFileSync(file, 'utf8'))
  } catch {
    return {}
  }
}
