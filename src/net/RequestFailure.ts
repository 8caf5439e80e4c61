export const networkFailure = '网络异常'
const loginMissing = '请先登录'

/** The code with which the server refuses whom it does not know: a guest, or a token that no longer counts. */
export const unknownUser = 401

/** The code with which the server refuses whoever asks too often. */
const tooManyRequests = 429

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

  /** The message for the user. */
  get text() {
    return failureText(this)
  }
}

/** The failure of a login itself. Whatever the server says about it, another login would not help. */
export class LoginFailure extends RequestFailure {}

/** For what a guest can't have: the server need not be asked. */
export const loginMissingFailure = () => new RequestFailure('', unknownUser)

/** Any error as a failed request. An unexpected one is logged. */
export function asFailure(error: unknown): RequestFailure {
  if (error instanceof RequestFailure) return error
  console.error(error)
  return new RequestFailure()
}

/** The message for the user; `otherwise` is for a refusal without a reason. */
export function failureText(error: unknown, otherwise = networkFailure): string {
  if (!(error instanceof RequestFailure)) {
    console.error(error)
    return otherwise
  }
  if (isLoginMissing(error)) return error.reason.includes('token') ? '登录状态已过期' : loginMissing
  return error.reason || (error.code === undefined ? networkFailure : otherwise)
}

/** What the server has refused, such as "取消失败", followed by its reason if it gives one. */
export function refusalText(refused: string, error: unknown): string {
  const reason = failureText(error, refused)
  return reason === refused ? refused : `${refused}：${reason}`
}

/** Whether only a login helps: the server doesn't know the user, or no longer. */
export function isLoginMissing(error: unknown): boolean {
  if (!(error instanceof RequestFailure) || error instanceof LoginFailure) return false
  return error.code === unknownUser || error.reason.includes('token')
}

/** Whether there was a reply, be it that the server has a fault. */
export function hasReplied(error: unknown): error is RequestFailure {
  return error instanceof RequestFailure && error.code !== undefined
}

/** Whether the server has said no. Codes from 500 to 599 mean a fault of its own. */
export function isRefusal(error: unknown): boolean {
  return hasReplied(error) && Math.trunc(Number(error.code) / 100) !== 5
}

/** Whether the same request may succeed a moment later. */
export function isRetryable(error: unknown): boolean {
  return !isRefusal(error) || (hasReplied(error) && error.code === tooManyRequests)
}

/** Whether the server has refused, and neither a login nor a later try helps. */
export function isFinalRefusal(error: unknown): boolean {
  return !isRetryable(error) && !isLoginMissing(error)
}

/** For a request whose refusal is an answer: whether the server agrees. */
export async function isGranted(request: Promise<unknown>): Promise<boolean> {
  try {
    await request
    return true
  } catch (error) {
    if (isFinalRefusal(error)) return false
    throw error
  }
}

/** For a request that is refused when there is no such thing: what it brings, or null. */
export async function findOrNull<Value>(request: Promise<Value | undefined>): Promise<Value | null> {
  try {
    return (await request) ?? null
  } catch (error) {
    if (isFinalRefusal(error)) return null
    throw error
  }
}
