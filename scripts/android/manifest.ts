import { mkdir, readFile, writeFile } from 'node:fs/promises'
import { runnerImport } from 'vite'

const permissions = ['ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION', 'CAMERA', 'POST_NOTIFICATIONS']

/** Since Android 12, a new phone takes over the data also of applications that allow no backup. */
const dataExtractionRules = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
    <device-transfer>
${['root', 'file', 'database', 'sharedpref', 'external']
  .map((domain) => `        <exclude domain="${domain}" path="." />`)
  .join('\n')}
    </device-transfer>
</data-extraction-rules>
`

/**
 * Rights that the user is asked for, and the outside apps that the application may look for. What it keeps, such as
 * the token of the session, stays on the phone: elsewhere it could be read. `folder` has the manifest.
 */
export async function allowWhatTheApplicationAsks(folder: string) {
  const file = `${folder}/AndroidManifest.xml`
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
  const withoutBackup = untouched?.replace(
    /android:allowBackup="\w+"(\s+android:dataExtractionRules="[^"]*")?/,
    'android:allowBackup="false"\n        android:dataExtractionRules="@xml/data_extraction_rules"',
  )
  await writeFile(file, `${withoutBackup}\n\n${ours.join('\n')}\n`)
  await mkdir(`${folder}/res/xml`, { recursive: true })
  await writeFile(`${folder}/res/xml/data_extraction_rules.xml`, dataExtractionRules)
}
