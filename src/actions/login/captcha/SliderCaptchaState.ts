import { makeAutoObservable, observableRef } from 'mobx'
import { formatDecimal } from '#/lib/numbers.ts'
import { pause } from '#/lib/timers.ts'
import { failureText, isRefusal } from '#/net/RequestFailure.ts'
import { authService, type Puzzle } from '#/services/account/AuthService.ts'
import { farthest } from './puzzleUnits.ts'

/** A finger that moves less than this has only tapped. */
const slop = 4

export class SliderCaptchaState {
  step: 'loading' | 'ready' | 'dragging' | 'checking' | 'failed' | 'verified' = 'loading'
  puzzle: Puzzle | undefined
  /** Of the piece and of the handle, from the left. */
  position = 0
  /** Why there is no puzzle, or how the check went. */
  message = ''
  readonly #closed: AbortSignal
  readonly #finish: (captchaVerification: string) => void

  /** `finish` is given what proves to the server that the puzzle has been solved. */
  constructor(closed: AbortSignal, finish: (captchaVerification: string) => void) {
    this.#closed = closed
    this.#finish = finish
    makeAutoObservable(this, { puzzle: observableRef })
  }

  start() {
    void this.loadCaptcha()
  }

  async loadCaptcha() {
    Object.assign(this, { step: 'loading', puzzle: undefined, position: 0, message: '' })
    try {
      this.puzzle = await authService.fetchCaptcha()
      this.step = 'ready'
    } catch (error) {
      this.step = 'failed'
      this.message = failureText(error, '获取验证码失败')
    }
  }

  /** `distance` is how far the finger has come since it took the handle. */
  drag(distance: number) {
    if (this.step === 'ready' && this.puzzle && Math.abs(distance) > slop) {
      this.step = 'dragging'
      this.message = ''
    }
    if (this.step === 'dragging') this.position = Math.min(Math.max(distance, 0), farthest)
  }

  async letGo() {
    const { step, puzzle, position } = this
    if (step !== 'dragging' || !puzzle) return
    this.step = 'checking'
    this.message = '验证中...'
    try {
      this.#finish(await this.verifyCaptchaPosition(puzzle, position))
    } catch (error) {
      this.step = 'failed'
      this.message = isRefusal(error) ? '验证失败，请重试' : '网络异常，请重试'
      if (await pause(this.#closed, 800)) await this.loadCaptcha()
    }
  }

  private async verifyCaptchaPosition({ token, secretKey }: Puzzle, position: number): Promise<string> {
    const point = pointText(position)
    await authService.checkCaptcha(token, await encryptCaptchaText(point, secretKey))
    this.step = 'verified'
    this.message = '验证成功'
    await pause(this.#closed, 800)
    return encryptCaptchaText(`${token}---${point}`, secretKey)
  }
}

/** The server reads the point as text. */
function pointText(x: number): string {
  return `{"x":${formatDecimal(x)},"y":5.0}`
}

/** AES in ECB mode with PKCS7 padding, as Base64. Without a key the text goes out as it is. */
async function encryptCaptchaText(text: string, key: string): Promise<string> {
  if (!key) return text
  const { ecb } = await import('@noble/ciphers/aes.js')
  const bytes = (plain: string) => new TextEncoder().encode(plain)
  return btoa(String.fromCharCode(...ecb(bytes(key)).encrypt(bytes(text))))
}
