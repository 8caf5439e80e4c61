import { readFile, writeFile } from 'node:fs/promises'
import { runnerImport } from 'vite'

const permissions = [
  'ACCESS_COARSE_LOCATION',
  'ACCESS_FINE_LOCATION',
  'CAMERA',
  'READ_MEDIA_IMAGES',
  'POST_NOTIFICATIONS',
]

/** Rights that the user is asked for, and the outside apps that the application may look for. */
export async function allowWhatTheApplicationAsks(file: string) {
  const { module } = await runnerImport<typeof import('../../src/bridge/outsideApps.ts')>(
    './src/bridge/outsideApps.ts',
    { resolve: { tsconfigPaths: true } },
  )
  const packages = new Set(Object.values(module.outsideApps).map((app) => app.packageName))
  const rights = permissions.map(
    (name) => `    <uses-permission android:name="android.permission.${name}" />`,
  )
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
  await writeFile(file, `${untouched}\n\n${ours.join('\n')}\n`)
}
