import { beforeEach, expect, test, vi } from 'vitest'
import { locateDevice, requestLocationPermission } from '#/bridge/location.ts'
import { apiClient } from '#/net/http.ts'
import { getLocationOrSaved } from './location.ts'

vi.mock('#/bridge/location.ts')
const request = vi.spyOn(apiClient, 'request')

const kept: Record<string, string> = {}
vi.mock('#/store/preferences.ts', () => ({
  readPrefString: async (key: string) => kept[key] ?? '',
  writePrefString: async (key: string, value: string) => {
    kept[key] = value
  },
}))

const shenzhen = { latitude: 22.54, longitude: 114.06 }

beforeEach(() => {
  Object.assign(kept, { latitude: '30.5', longitude: '114.3', curCity: '武汉' })
  vi.mocked(requestLocationPermission).mockResolvedValue(true)
  vi.mocked(locateDevice).mockResolvedValue(shenzhen)
  request.mockResolvedValue({ code: 0, data: { city: '深圳市' } })
})

test('the present position is kept with its city', async () => {
  expect(await getLocationOrSaved()).toEqual(shenzhen)
  expect(kept).toEqual({ latitude: '22.54', longitude: '114.06', curCity: '深圳' })
})

test.each([null, { code: 1, data: { city: '深圳市' } }, { code: 0, data: {} }])(
  'the reply %j leaves the city that was known',
  async (reply) => {
    request.mockResolvedValue(reply)
    expect(await getLocationOrSaved()).toEqual(shenzhen)
    expect(kept.curCity).toBe('武汉')
  },
)

test('without the permission or a position the last one serves', async () => {
  vi.mocked(locateDevice).mockRejectedValue(new Error('Location services are disabled.'))
  expect(await getLocationOrSaved()).toEqual({ latitude: 30.5, longitude: 114.3 })
  vi.mocked(requestLocationPermission).mockResolvedValue(false)
  vi.mocked(locateDevice).mockClear()
  expect(await getLocationOrSaved()).toEqual({ latitude: 30.5, longitude: 114.3 })
  expect(locateDevice).not.toHaveBeenCalled()
  kept.latitude = 'abc'
  expect(await getLocationOrSaved()).toBeNull()
})
