/*
 * Checks how the located position, its city and a choice made by the user come together in the
 * stored preferences. The phone's location, the HTTP client and the preferences are replaced,
 * while the location service itself runs for real.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { locateDevice, requestLocationPermission } from '#/bridge/location.ts'
import { apiClient } from '#/net/http.ts'
import { chooseCity, getLocationOrSaved } from './location.ts'

vi.mock('#/bridge/location.ts')
const request = vi.spyOn(apiClient, 'request')

const kept: Record<string, string> = {}
// This call is hoisted above the imports, so `kept` may be touched only inside the functions,
// which run later, and not while the factory runs.
vi.mock('#/store/preferences.ts', () => ({
  readPrefString: async (key: string) => kept[key] ?? '',
  writePrefString: async (key: string, value: string) => {
    kept[key] = value
  },
}))

const shenzhen = { latitude: 22.54, longitude: 114.06 }

// Starts each test from a saved position in 武汉, with a phone and a server that both answer 深圳.
beforeEach(() => {
  vi.clearAllMocks()
  Object.assign(kept, { latitude: '30.5', longitude: '114.3', curCity: '武汉' })
  vi.mocked(requestLocationPermission).mockResolvedValue(true)
  vi.mocked(locateDevice).mockResolvedValue(shenzhen)
  request.mockResolvedValue({ code: 0, data: { city: '深圳市' } })
})

test('the present position is kept with its city', async () => {
  expect(await getLocationOrSaved()).toEqual(shenzhen)
  expect(kept).toEqual({ latitude: '22.54', longitude: '114.06', curCity: '深圳' })
})

// No reply, a failure code and a reply without a city: the position is still returned, and the old
// city name stays.
test.each([null, { code: 1, data: { city: '深圳市' } }, { code: 0, data: {} }])(
  'the reply %j leaves the city that was known',
  async (reply) => {
    request.mockResolvedValue(reply)
    expect(await getLocationOrSaved()).toEqual(shenzhen)
    expect(kept.curCity).toBe('武汉')
  },
)

// Each row holds back one answer. In the first the choice comes before the position is known, so
// nothing found is saved; in the second the position is already saved, and the late city must be
// dropped.
test.each([
  ['the phone looks for the position', vi.mocked(locateDevice), shenzhen],
  ['its city is on the way', request, { code: 0, data: { city: '深圳市' } }],
])('a city that the user chooses while %s stays', async (_, late, answer) => {
  const { promise, resolve } = Promise.withResolvers<typeof answer>()
  late.mockReturnValue(promise as never)
  const locating = getLocationOrSaved()
  // The choice must fall while the held call is pending, so the test waits until it has been made.
  await vi.waitFor(() => expect(late).toHaveBeenCalled())
  await chooseCity('南京', { latitude: 32.06, longitude: 118.79 })
  resolve(answer)
  expect(await locating).toEqual(shenzhen)
  expect(kept).toEqual({ latitude: '32.06', longitude: '118.79', curCity: '南京' })
})

test('without the permission or a position the last one serves', async () => {
  vi.mocked(locateDevice).mockRejectedValue(new Error('Location services are disabled.'))
  expect(await getLocationOrSaved()).toEqual({ latitude: 30.5, longitude: 114.3 })
  vi.mocked(requestLocationPermission).mockResolvedValue(false)
  // Forgets the call made above, so that the check below counts only the attempt without
  // permission.
  vi.mocked(locateDevice).mockClear()
  expect(await getLocationOrSaved()).toEqual({ latitude: 30.5, longitude: 114.3 })
  expect(locateDevice).not.toHaveBeenCalled()
  // "abc" parses to NaN, and one unreadable coordinate is enough to give null.
  kept.latitude = 'abc'
  expect(await getLocationOrSaved()).toBeNull()
})
