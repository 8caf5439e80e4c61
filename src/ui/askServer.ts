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

/** The request that is under way, with its loading layer. */
let running: { layer: { close(): void } } | undefined

/**
 * For a tap that asks the server: `if (!(await askServer(() => service.remove(id)))) return`.
 *
 * Requests run behind the loading layer, one at a time, so that a second tap does nothing twice. A failure is
 * shown to the user; when the session has ended, the login opens instead. Returns the result of the request, or
 * true when it has none; undefined when it failed or the page has closed meanwhile.
 */
export async function askServer<Result>(
  request: () => Promise<Result>,
  {
    text,
    beforeReason,
    refusal = beforeReason ?? '操作失败',
    insteadOfReason,
    showFailure = showInToast,
  }: AskOptions = {},
): Promise<ResultOrTrue<Result> | undefined> {
  if (running) return undefined
  const page = navigatorContext.top
  const run = { layer: showLoading(text) }
  running = run
  try {
    const result = await request()
    if (!page?.leaving) return (result === undefined ? true : result) as ResultOrTrue<Result>
  } catch (error) {
    if (page?.leaving || (await leadToLogin(error))) return undefined
    const reason = failureText(error, refusal)
    const whole = beforeReason && isRefusal(error) ? refusalText(beforeReason, error) : reason
    showFailure(isLoginMissing(error) ? reason : (insteadOfReason ?? whole), error)
  } finally {
    run.layer.close()
    if (running === run) running = undefined
  }
}

/**
 * For a request that can't go on without the user. No ring turns behind the question, and pages that open over it may
 * ask the server.
 */
export async function askUserMeanwhile<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const run = running
  run?.layer.close()
  running = undefined
  const answer = await ask()
  if (run) run.layer = showLoading()
  running ??= run
  return answer
}
