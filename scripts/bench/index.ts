import { execSync } from 'node:child_process'
import { openBrowser } from './openBrowser.ts'
import { type Row, rows } from './rows.ts'
import { serve } from './serve.ts'

/**
 * Measures the built application at a phone's size, the processor slowed four times. Times differ from
 * machine to machine, so each stands beside a floor measured in the same run. `npm run bench start` measures
 * only what has that word in its name.
 */
const words = process.argv.slice(2)
const isWanted = (name: string) => words.every((word) => name.includes(word))
const runs = 5

execSync('vite build && vite build --mode floor', { stdio: 'ignore' })
const application = await serve('dist')
const floor = await serve('dist-floor')
const browser = await openBrowser(application.address)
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
  application.stop()
  floor.stop()
}

/** The best of several runs, each beside its floor: what else the machine does only makes them worse. */
async function measure(row: Row) {
  const results: number[] = []
  const floors: number[] = []
  for (let run = 0; run < (row.runs ?? runs); run++) {
    if (row.floor) floors.push(await browser.run(floor.address + row.floor.address, row.floor.measure))
    results.push(await browser.run(application.address + row.address, row.measure))
  }
  const best = (numbers: number[]) => `${Math.round(Math.min(...numbers))} ${row.unit}`
  return { measured: best(results), aim: row.aim, floor: row.floor ? best(floors) : '' }
}
