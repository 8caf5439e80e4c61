/*
 * Puts the photo permission functions on a pretended phone, whose maker, Android version and
 * permission answers come from the row, and compares both their results and the order of the
 * permission calls. Each case starts with `phoneOf`, which loads the module anew and begins an
 * empty list of calls.
 */
import { expect, test, vi } from 'vitest'

async function phoneOf(manufacturer: string, androidSDKVersion: number, check: string, request = 'granted') {
  // `doMock` acts only on later imports, so the cached modules go first and the import comes last.
  vi.resetModules()
  vi.doMock('@capacitor/device', () => ({
    Device: { getInfo: async () => ({ manufacturer, androidSDKVersion }) },
  }))
  const answers = { 'Permissions.check': { status: check }, 'Permissions.request': { status: request } }
  vi.stubGlobal('phone', { answers })
  const calls: string[] = []
  // The console line that `phonePlugin` writes for each call serves as the record: `phone:
  // Permissions.check` with permission 9 becomes `check 9`, and a call without options leaves just
  // its method.
  vi.spyOn(console, 'info').mockImplementation((call: string, options) => {
    calls.push(`${call.replace('phone: Permissions.', '')} ${options.permission ?? ''}`.trim())
  })
  return { calls, ...(await import('./photoPermission.ts')) }
}

test.each([
  ['HUAWEI', 32, ['check 15'], 15],
  ['HUAWEI', 34, ['check 9'], 9],
  ['Xiaomi', 32, ['check 15', 'check 9'], 9],
  ['Xiaomi', 34, ['check 15', 'check 9'], 9],
])('%s with version %i does %j and asks for permission %i', async (maker, version, checked, asked) => {
  const phone = await phoneOf(maker, version, 'denied')
  expect(await phone.isPhotoPermissionGranted()).toBe(false)
  expect(await phone.requestPhotoPermission()).toBe(true)
  expect(phone.calls).toEqual([...checked, `check ${asked}`, `request ${asked}`])
})

test.each([
  ['granted', '', true, ['check 9']],
  ['restricted', '', false, ['check 9']],
  ['denied', 'denied', false, ['check 9', 'request 9', 'openSettings']],
  ['permanentlyDenied', 'permanentlyDenied', false, ['check 9', 'request 9']],
])('a permission that is %s and then %s', async (status, answer, granted, calls) => {
  const phone = await phoneOf('Xiaomi', 34, status, answer)
  expect(await phone.requestPhotoPermission()).toBe(granted)
  expect(phone.calls).toEqual(calls)
})
