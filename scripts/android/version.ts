import { readFile, writeFile } from 'node:fs/promises'
import packageJson from '../../package.json' with { type: 'json' }

/**
 * Gives the Android project in `folder` the version of the application: the phone takes a build only over one with a
 * lower code.
 */
export async function writeVersion(folder: string, version = packageJson.version) {
  const [major = 0, minor = 0, patch = 0] = version.split('.').map((part) => Number.parseInt(part, 10))
  const code = (major * 100 + minor) * 100 + patch
  const file = `${folder}/build.gradle`
  const settings = await readFile(file, 'utf8')
  const written = settings
    .replace(/versionCode .*/, `versionCode ${code}`)
    .replace(/versionName .*/, `versionName "${version}"`)
  await writeFile(file, written)
}
