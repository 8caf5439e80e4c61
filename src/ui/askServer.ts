import { navigatorContext } from '#/navigator/stack.ts'
import { failureText, isLoginMissing, isRefusal, refusalText } from '#/net/RequestFailure.ts'
import { leadToLogin } from './leadToLogin.ts'
import { showLoading } from './loading.tsx'
import { showToast } from './showToast.tsx'

interface AskOptions {
  /** Stands under the loading layer's ring. */
  text?: string
  /** What the user is told when the server refuses without a word. */
  refusal?: string
  /**
   * Says what the server has refused, such as "取消失败"; its reason follows. Without a reply it may have come
   * about all the same.
   */
  beforeReason?: string
  /** What the user is told whatever has gone wrong. Only a missing login is named. */
  insteadOfReason?: string
  /** Tells the user in place of a toast. */
  tell?: (failure: string, error: unknown) => void
}

/** What a request brought, true in place of nothing. */
type Brought<Result> = undefined extends Result ? NonNullable<Result> | true : Result

const tellInToast = (failure: string) => showToast(failure)

let isAsking = false

/**
 * For a tap that asks the server: `if (!(await askServer(() => service.remove(id)))) return`.
 *
 * Runs behind the loading layer, one at a time, so that a second tap does nothing twice. A failure is told to
 * the user; where the session has ended, the login opens instead. Answers what the request brought, or true when
 * that is nothing; undefined when there is nothing more to do: it failed, or the page has closed meanwhile.
 */
export async function askServer<Result>(
  request: () => Promise<Result>,
  { text, beforeReason, refusal = beforeReason, insteadOfReason, tell = tellInToast }: AskOptions = {},
): Promise<Brought<Result> | undefined> {
  if (isAsking) return undefined
  isAsking = true
  const page = navigatorContext.top
  const layer = showLoading(text)
  try {
    const result = await request()
    if (!page?.leaving) return (result === undefined ? true : result) as Brought<Result>
  } catch (error) {
    if (page?.leaving || (await leadToLogin(error))) return undefined
    const reason = failureText(error, refusal)
    const whole = beforeReason && isRefusal(error) ? refusalText(beforeReason, error) : reason
    tell(isLoginMissing(error) ? reason : (insteadOfReason ?? whole), error)
  } finally {
    isAsking = false
    layer.close()
  }
}
