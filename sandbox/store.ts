import { mkdirSync, mkdtempSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

/** Where the sandbox keeps what it has to know after a restart. An empty setting: nothing is kept. */
const { SANDBOX_FOLDER = '.sandbox' } = process.env
const folder = SANDBOX_FOLDER || mkdtempSync(join(tmpdir(), 'sandbox-'))
mkdirSync(folder, { recursive: true })

/** Whether anybody will read it after a restart. */
export const outlivesRestart = SANDBOX_FOLDER !== ''

export function readKept(name: string): Buffer<ArrayBuffer> | undefined {
  try {
    return readFileSync(join(folder, name))
  } catch {
    return undefined
  }
}

/** A stop in the middle leaves the earlier file as it was. */
export function keep(name: string, content: string | Uint8Array) {
  const file = join(folder, name)
  writeFileSync(`${file}.new`, content)
  renameSync(`${file}.new`, file)
}
