/*
 * Writes three rising versions into one temporary build.gradle and compares the whole file each
 * time, so the lines around the version must stay untouched too.
 */
import { mkdtemp, readFile, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import { writeVersion } from './version.ts'

test('each version of the application is a newer one to the phone as well', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'version-'))
  onTestFinished(() => rm(folder, { recursive: true }))
  const file = join(folder, 'build.gradle')
  await writeFile(file, 'defaultConfig {\n        versionCode 1\n        versionName "1.0"\n}\n')
  // Two digits for each part keep 1.10.0 above 1.2.3: (1 * 100 + 10) * 100 + 0 = 11000, against
  // 10203.
  for (const [version, code] of [
    ['1.2.3', 10203],
    ['1.10.0', 11000],
    ['2.0.0', 20000],
  ] as const) {
    await writeVersion(folder, version)
    expect(await readFile(file, 'utf8')).toBe(
      `defaultConfig {\n        versionCode ${code}\n        versionName "${version}"\n}\n`,
    )
  }
})
