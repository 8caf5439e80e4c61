import { execSync } from 'node:child_process'
import { middle } from './middle.ts'
import { openBrowser } from './openBrowser.ts'
import { type Row, rows } from './rows.ts'
import { serve } from './serve.ts'

/**
 * Measures the built application at a phone's size, the processor slowed four times unless a row says otherwise.
 * Times differ from machine to machine, so each stands beside a floor measured in the same run.
 * `npm run bench start` measures only what has that word in its name.
 */
const words = process.argv.slice(2)
const isWanted = (name: string) => words.every((word) => name.includes(word))
/** CI only wants to know whether the measurements run. */
const runs = process.env.CI ? 1 : 5

execSync('vite build && vite build --mode floor', { stdio: 'ignore' })
const application = await serve('dist')
const floor = await serve('dist-floor')
const browser = await openBrowser(application)
try {
  const table: Record<string, object> = {}
  for (const [name, row] of Object.entries(rows)) {
    if (!isWanted(name)) continue
    console.error(`${name} …`)
    table[name] = await measure(row)
  }
  console.table(table)
} finally {
  await browser.close()
}
process.exit()

/** The middle of several runs, each beside its floor. */
async function measure(row: Row) {
  const results: number[] = []
  const floors: number[] = []
  for (let run = 0; run < (row.runs ?? runs); run++) {
    if (row.floor) {
      floors.push(await browser.run(floor + row.floor.address, row.floor.measure, row.slowed))
    }
    results.push(await browser.run(application + row.address, row.measure, row.slowed))
  }
  const shown = (numbers: number[]) => `${Math.round(middle(numbers))} ${row.unit}`
  return { measured: shown(results), aim: row.aim, floor: row.floor ? shown(floors) : '' }
}
