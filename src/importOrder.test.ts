/*
 * Checks the order of folders in the README against the folders and imports in src. Paths are
 * relative, so the tests must run from the project's root.
 */
import { globSync, readdirSync, readFileSync } from 'node:fs'
import { sep } from 'node:path'
import { expect, test } from 'vitest'

const readme = readFileSync('README.md', 'utf8')
/** From the pages down to what knows nothing of them, as the README lists them. */
const folders = [...readme.matchAll(/^ {2}(\w+)\/ /gm)].map(([, folder]) => folder)

test('the README lists every folder', () => {
  expect(folders.toSorted()).toEqual(globSync('*/', { cwd: 'src' }).toSorted())
})

test('imports run down the list of folders in the README, never up', () => {
  // Files directly in src are skipped, as they belong to no folder, and relative imports do not
  // match the pattern.
  const upward = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file))
    .flatMap((file) =>
      [...readFileSync(`src/${file}`, 'utf8').matchAll(/'#\/(\w+)\/[^']+'/g)]
        .filter(([, folder]) => file.includes(sep) && isAbove(folder, file.split(sep)[0]))
        .map(([imported]) => `${file} imports ${imported}`),
    )
  expect(upward).toEqual([])
})

function isAbove(imported = '', importing = '') {
  // Equal positions pass, so a folder may import from itself. An unlisted folder has position -1
  // and counts as above each listed one.
  return folders.indexOf(imported) < folders.indexOf(importing)
}
