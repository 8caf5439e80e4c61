import { readFile, writeFile } from 'node:fs/promises'
import { runnerImport } from 'vite'

const permissions = [
  { name: 'ACCESS_COARSE_LOCATION' },
  { name: 'ACCESS_FINE_LOCATION' },
  { name: 'CAMERA' },
  { name: 'READ_MEDIA_IMAGES' },
  // What Android 12 and older have in its place.
  { name: 'READ_EXTERNAL_STORAGE', maxSdkVersion: 32 },
  { name: 'POST_NOTIFICATIONS' },
]

/**
 * Rights that the user is asked for, and the outside apps that the application may look for. What it keeps, such as
 * the token of the session, stays on the phone: a backup could be read elsewhere.
 */
export async function allowWhatTheApplicationAsks(file: string) {
  const { module } = await runnerImport<typeof import('../../src/bridge/outsideApps.ts')>(
    './src/bridge/outsideApps.ts',
    { resolve: { tsconfigPaths: true } },
  )
  const packages = new Set(Object.values(module.outsideApps).map((app) => app.packageName))
  const rights = permissions.map(({ name, maxSdkVersion }) => {
    const limit = maxSdkVersion ? ` android:maxSdkVersion="${maxSdkVersion}"` : ''
    return `    <uses-permission android:name="android.permission.${name}"${limit} />`
  })
  const queries = [...packages].map((name) => `        <package android:name="${name}" />`)
  const ours = [
    '    <!-- Vantrel -->',
    ...rights,
    '    <queries>',
    ...queries,
    '    </queries>',
    '</manifest>',
  ]
  const manifest = await readFile(file, 'utf8')
  const untouched = manifest.split(/ *<!-- Vantrel -->|<\/manifest>/)[0]?.trimEnd()
  const withoutBackup = untouched?.replace('android:allowBackup="true"', 'android:allowBackup="false"')
  await writeFile(file, `${withoutBackup}\n\n${ours.join('\n')}\n`)
}
