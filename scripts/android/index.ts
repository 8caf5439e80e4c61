/*
 * Builds the web application, syncs it into the Android project, and then adapts that project's
 * pictures, manifest and version. A command that fails throws, so no later step works on a
 * half-finished project.
 */
import { execSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { loadEnv } from 'vite'
import { pluginNames } from '../../src/bridge/pluginNames.ts'
import { checkHttp } from './checkHttp.ts'
import { allowWhatTheApplicationAsks } from './manifest.ts'
import { drawPictures } from './pictures.ts'
import { writeVersion } from './version.ts'

/** Lays the application into its Android project, which is made on first use and never committed. */
const run = (command: string) => execSync(command, { stdio: 'inherit' })

if (!loadEnv('production', '.', 'VITE_').VITE_SERVER_ORIGIN) {
  console.error('On a phone the application needs its server: set VITE_SERVER_ORIGIN in .env.local.')
  process.exit(1)
}

run('vite build')
// Only a missing folder is created, so what was done by hand in android/ outlives later runs.
if (!existsSync('android')) run('cap add android')
run('cap sync android')
await drawPictures('android/app/src/main/res')
await allowWhatTheApplicationAsks('android/app/src/main')
await writeVersion('android/app')
// This has to follow the sync, which puts the built pages and capacitor.config.json into the
// assets read here.
await checkHttp('android/app/src/main/assets')

console.log(`
The application lies in android/. What is left to do there:
- Write these plugins (their methods are the calls in src/bridge/):
${Object.entries(pluginNames)
  .map(([name, purpose]) => `    ${name}: ${purpose}`)
  .join('\n')}
- Add the SDKs of these services with the operator's keys.
- Build and sign it with the Android SDK: cd android && ./gradlew assembleRelease
`)
