import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

/** Where the sandbox keeps what it has to know after a restart. An empty setting: nothing is kept. */
const { SANDBOX_FOLDER: folder = '.sandbox' } = process.env
const untilItStops = new Map<string, Buffer<ArrayBuffer>>()
if (folder) mkdirSync(folder, { recursive: true })

/** Whether anybody will read it after a restart. */
export const outlivesRestart = folder !== ''

export function readKept(name: string): Buffer<ArrayBuffer> | undefined {
  if (!folder) return untilItStops.get(name)
  try {
    return readFileSync(join(folder, name))
  } catch {
    return undefined
  }
}

/** A stop in the middle leaves the earlier file as it was. */
export function keep(name: string, content: string | Uint8Array) {
  if (!folder) return void untilItStops.set(name, Buffer.from(content as string))
  const file = join(folder, name)
  whenFree(() => writeFileSync(`${file}.new`, content))
  whenFree(() => renameSync(`${file}.new`, file))
}

/** On Windows a virus scanner looks into a new file for a moment, and nobody else may write meanwhile. */
function whenFree(write: () => void, tries = 100) {
  try {
    write()
  } catch (error) {
    const { code = '' } = error as NodeJS.ErrnoException
    if (tries === 1 || !['EPERM', 'EBUSY'].includes(code)) throw error
    Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 50)
    whenFree(write, tries - 1)
  }
}
