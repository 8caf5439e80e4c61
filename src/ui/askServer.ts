import { navigatorContext } from '#/navigator/stack.ts'
import { failureText, isLoginMissing, isRefusal, refusalText } from '#/net/RequestFailure.ts'
import { leadToLogin } from './leadToLogin.ts'
import { showLoading } from './loading.tsx'
import { showToast } from './showToast.tsx'

interface AskOptions {
  /** Stands under the loading layer's ring. */
  text?: string
  /** Shown when the server refuses without giving a reason. */
  refusal?: string
  /**
   * Says what has failed, such as "取消失败"; the server's reason follows. It is left out when no reply came,
   * since the server may have done it all the same.
   */
  beforeReason?: string
  /** Shown whatever has gone wrong, except for a missing login. */
  insteadOfReason?: string
  /** Shows the failure in place of a toast. */
  showFailure?: (failure: string, error: unknown) => void
}

/** The result of a request, or true when it has none. */
type ResultOrTrue<Result> = undefined extends Result ? NonNullable<Result> | true : Result

const showInToast = (failure: string) => showToast(failure)

/** That of the request which is under way. */
let layer: { close(): void } | undefined

/**
 * For a tap that asks the server: `if (!(await askServer(() => service.remove(id)))) return`.
 *
 * Requests run behind the loading layer, one at a time, so that a second tap does nothing twice. A failure is
 * shown to the user; when the session has ended, the login opens instead. Returns the result of the request, or
 * true when it has none; undefined when it failed or the page has closed meanwhile.
 */
export async function askServer<Result>(
  request: () => Promise<Result>,
  { text, beforeReason, refusal = beforeReason, insteadOfReason, showFailure = showInToast }: AskOptions = {},
): Promise<ResultOrTrue<Result> | undefined> {
  if (layer) return undefined
  const page = navigatorContext.top
  layer = showLoading(text)
  try {
    const result = await request()
    if (!page?.leaving) return (result === undefined ? true : result) as ResultOrTrue<Result>
  } catch (error) {
    if (page?.leaving || (await leadToLogin(error))) return undefined
    const reason = failureText(error, refusal)
    const whole = beforeReason && isRefusal(error) ? refusalText(beforeReason, error) : reason
    showFailure(isLoginMissing(error) ? reason : (insteadOfReason ?? whole), error)
  } finally {
    layer.close()
    layer = undefined
  }
}

/** For a request that can't go on without the user: no ring turns behind the question, and it is back afterwards. */
export async function askUserMeanwhile<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  layer?.close()
  const answer = await ask()
  layer = showLoading()
  return answer
}
