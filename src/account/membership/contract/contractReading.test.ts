/*
 * Checks that the mark of a read contract outlasts a restart and goes when the session is cleared.
 * A map takes the place of the phone's preferences and stays the same over the simulated starts,
 * while the modules are loaded anew, so what a later start knows of the mark comes from the map.
 */
import { expect, test, vi } from 'vitest'

/**
 * Hoisted because vitest moves vi.mock above the imports, and the mock uses this map.
 */
const stored = vi.hoisted(() => new Map<string, string>())

vi.mock('@capacitor/preferences', () => ({
  Preferences: {
    get: async ({ key }: { key: string }) => ({ value: stored.get(key) ?? null }),
    set: async ({ key, value }: { key: string; value: string }) => void stored.set(key, value),
    remove: async ({ key }: { key: string }) => void stored.delete(key),
  },
}))

/** The application as it starts anew, with what the phone has kept. */
async function startApplication() {
  // Without this, the imports would return the same contractReading with contractSeen still in
  // memory, and nothing would be proved about storage.
  vi.resetModules()
  const { apiClient } = await import('#/net/http.ts')
  vi.spyOn(apiClient, 'request').mockResolvedValue({ code: 0, data: { id: 7 } })
  const { clearSession, saveSession, userService } = await import('#/services/account/UserService.ts')
  const { contractReading } = await import('./contractReading.ts')
  await userService.loadCurrentUser()
  await contractReading.loadSeenStatus()
  return { clearSession, saveSession, contractReading }
}

test('who has read the contract need not read it again, but the next user of the phone has to', async () => {
  const first = await startApplication()
  await first.saveSession('token', 3600)
  first.contractReading.finish()
  const next = await startApplication()
  expect(next.contractReading.contractSeen).toBe(true)
  await next.clearSession()
  expect(next.contractReading.contractSeen).toBe(false)
  // A third start shows that the stored mark is gone too, not just the one in memory.
  expect((await startApplication()).contractReading.contractSeen).toBe(false)
})
