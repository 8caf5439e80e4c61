/*
 * Runs the manifest step twice on a small manifest in a temporary folder, checking the backup
 * rules after the first run and the unchanged text after the second.
 */
import { mkdtemp, readFile, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import { allowWhatTheApplicationAsks } from './manifest.ts'

test('what the phone keeps of a user goes into no backup and to no other phone, and each run leaves the same manifest', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'manifest-'))
  onTestFinished(() => rm(folder, { recursive: true }))
  const file = join(folder, 'AndroidManifest.xml')
  await writeFile(
    file,
    '<manifest>\n    <application\n        android:allowBackup="true">\n    </application>\n</manifest>\n',
  )
  await allowWhatTheApplicationAsks(folder)
  const manifest = await readFile(file, 'utf8')
  // The global match also proves that the old attribute was replaced and not joined by a second
  // one.
  expect(manifest.match(/allowBackup="\w+"/g)).toEqual(['allowBackup="false"'])
  // Taking the file's name from the manifest ties the reference to the file that was really
  // written.
  const [, rules] = /dataExtractionRules="@xml\/(\w+)"/.exec(manifest) ?? []
  const transfer = await readFile(join(folder, `res/xml/${rules}.xml`), 'utf8')
  expect(transfer).toMatch(/<device-transfer>.*<exclude domain="sharedpref" path="\." \/>/s)
  await allowWhatTheApplicationAsks(folder)
  expect(await readFile(file, 'utf8')).toBe(manifest)
})
