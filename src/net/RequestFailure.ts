export const networkFailure = '网络异常'
export const loginOver = '登录状态已过期'

/** A request that brought nothing: no reply came, or none that can be read, or the server refused. */
export class RequestFailure extends Error {
  /** The code of the reply with which the server refused. */
  readonly code: number | undefined
  /** What the server says about it, or "". */
  readonly reason: string

  constructor(reason = '', code?: number) {
    super(reason || networkFailure)
    this.reason = reason
    this.code = code
  }
}

/** What to tell the user; `otherwise` stands in where the server refused without a word. */
export function failureText(error: unknown, otherwise = networkFailure): string {
  if (!(error instanceof RequestFailure)) {
    console.error(error)
    return otherwise
  }
  if (error.reason.includes('token')) return loginOver
  return error.reason || (error.code === undefined ? networkFailure : otherwise)
}
