import { randomInt } from 'node:crypto'
import { minute } from '../../times.ts'

/** By number and by what it was asked for: 1 to log in, 2 for a new phone number, 3 for a bank card. */
const codes = new Map<string, { code: string; until: number; tries: number }>()

export function sendCode(mobile: string, scene: number) {
  const length = scene === 3 ? 6 : 4
  const code = String(randomInt(10 ** length)).padStart(length, '0')
  codes.set(`${mobile} ${scene}`, { code, until: Date.now() + 5 * minute, tries: 0 })
  console.log(`Text message to ${mobile}: your code is ${code}`)
}

/** Why a code is refused, or nothing. Each is good for one use and five tries. */
export function refusalOf(mobile: string, scene: number, code?: string): string | undefined {
  const sent = codes.get(`${mobile} ${scene}`)
  if (!sent || sent.until < Date.now() || sent.tries >= 5) return '验证码已失效，请重新获取'
  sent.tries++
  if (sent.code !== code) return '验证码不正确'
  codes.delete(`${mobile} ${scene}`)
  return undefined
}

/** The last code for a number, for tests, which have no phone to look at. */
export function codeSentTo(mobile: string): string | undefined {
  return [3, 2, 1].map((scene) => codes.get(`${mobile} ${scene}`)).find(Boolean)?.code
}
