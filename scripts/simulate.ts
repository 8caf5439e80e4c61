import { existsSync } from 'node:fs'
import { parseArgs } from 'node:util'
import { startVitest } from 'vitest/node'
import { report } from '../tests/simulate/kit/report.ts'

/**
 * Plays users with bad networks against the state classes: `npm run simulate -- -n 20000 cart`. Each run follows from
 * its seed: `-s 184 -n 1 cart` plays run 184 alone.
 */
const { values, positionals: names } = parseArgs({
  allowPositionals: true,
  options: {
    runs: { type: 'string', short: 'n', default: '5000' },
    seed: { type: 'string', short: 's', default: '1' },
  },
})
const folder = 'tests/simulate'
const unknown = names.find((name) => !existsSync(`${folder}/${name}.ts`))
if (unknown) {
  console.error(`There is no simulation named ${unknown}.`)
  process.exit(2)
}
if (!(Number(values.runs) > 0 && Number(values.seed) >= 0)) {
  console.error('The runs (-n) and the first seed (-s) are numbers.')
  process.exit(2)
}

/** In milliseconds, for one simulation. */
const timeLimit = 60_000 + 50 * Number(values.runs)
// What never lets go of the processor can't be stopped from within.
setTimeout(() => {
  console.error('A simulation has not ended in time.')
  process.exit(1)
}, 5 * timeLimit).unref()

/** Under the project's root. */
const phone = `/${folder}/kit/phone.ts`
process.env.TZ = 'Asia/Shanghai'

await startVitest(
  'test',
  [],
  {
    include: (names.length > 0 ? names : ['*']).map((name) => `${folder}/${name}.ts`),
    env: { RUNS: values.runs, SEED: values.seed },
    pool: 'threads',
    testTimeout: timeLimit,
    reporters: [report],
    silent: true,
    watch: false,
  },
  {
    resolve: {
      alias: [
        { find: /^@capacitor\/(preferences|app|network)$/, replacement: phone },
        { find: /^.*\/(showToast\.tsx|phonePlugin\.ts)$/, replacement: phone },
      ],
    },
  },
)
