/*
 * Tests how a browser is found or installed, on a made-up machine. The fake `accessSync` and
 * `spawnSync` share `machine`: the one finds only the listed programs, the other adds a program
 * when an install command brings it. Each case sets up the machine, loads `chromium.ts` afresh and
 * checks the path that comes back or the error.
 */
import { join } from 'node:path'
import { chromium } from '@playwright/test'
import { afterEach, expect, test, vi } from 'vitest'

const machine = vi.hoisted(() => ({ programs: [] as string[], brings: {} as Record<string, string> }))

vi.mock('node:fs', () => ({
  constants: {},
  accessSync(path: string) {
    if (!machine.programs.includes(path)) throw new Error(`No ${path}`)
  },
}))

const spawnSync = vi.hoisted(() =>
  vi.fn((command: string) => {
    // Matched by the start of the command: `npx playwright install` fits both of Playwright's
    // commands, but with `--no-shell` right behind it only the last one.
    const brought = Object.entries(machine.brings).find(([name]) => command.startsWith(name))
    if (brought) machine.programs.push(brought[1])
  }),
)
vi.mock('node:child_process', () => ({ spawnSync }))

async function requireChromiumOn(platform: NodeJS.Platform, programs: string[], isRoot = false) {
  Object.assign(machine, { programs })
  vi.stubEnv('CHROMIUM_PATH', undefined)
  vi.stubEnv('PATH', '/usr/bin')
  vi.stubEnv('ProgramFiles', 'C:/Programs')
  vi.stubGlobal('process', { ...process, platform, getuid: () => (isRoot ? 0 : 1000) })
  // `chromium.ts` builds its program paths and install commands while it loads, from the platform,
  // the user and the environment. A cached module would keep those of an earlier case, and the
  // stubs have to stand before the import.
  vi.resetModules()
  return (await import('./chromium.ts')).requireChromium()
}

afterEach(() => {
  vi.unstubAllGlobals()
  vi.unstubAllEnvs()
  spawnSync.mockClear()
  machine.brings = {}
})

const fetched = chromium.executablePath()
const onPath = join('/usr/bin', 'chromium')
const chrome = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome'
const edge = join('C:/Programs', 'Microsoft/Edge/Application/msedge.exe')

test.each([
  ['linux', fetched, [onPath, fetched]],
  ['darwin', onPath, [chrome, onPath]],
  ['darwin', chrome, [chrome]],
  ['win32', edge, [edge]],
] as const)('on %s the tests use %s', async (platform, program, programs) => {
  expect(await requireChromiumOn(platform, [...programs])).toBe(program)
  expect(spawnSync).not.toHaveBeenCalled()
})

// The last number counts the commands run. On another Linux `apt-get` brings nothing and the first
// `npx` does, which makes 2; an ordinary user has no `apt-get` step, which makes 1.
test.each([
  ['Debian', 'linux', true, { 'apt-get': onPath }, 1],
  ['another Linux', 'linux', true, { 'npx playwright install': fetched }, 2],
  ['an ordinary Linux user', 'linux', false, { 'apt-get': onPath, 'npx playwright install': fetched }, 1],
  ['who may install no packages', 'linux', false, { 'npx playwright install --no-shell': fetched }, 2],
  ['a Mac', 'darwin', false, { 'npx playwright install': fetched }, 1],
] as const)('%s gets a browser where there is none', async (_, platform, isRoot, brings, tries) => {
  machine.brings = brings
  expect(await requireChromiumOn(platform, [], isRoot)).toBe(Object.values(brings).at(-1))
  expect(spawnSync).toHaveBeenCalledTimes(tries)
})

test('who gets none is told what to do', async () => {
  await expect(requireChromiumOn('win32', [])).rejects.toThrow('CHROMIUM_PATH')
})
