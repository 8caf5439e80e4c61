/*
 * Takes the number and openId from the route and the code from the form, and gives
 * handleLoginResult a function rather than a result, so the request is made when that handler
 * calls it.
 */
import { handleLoginResult } from '#/actions/login/loginResult.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { authService } from '#/services/account/AuthService.ts'
import { BuildSmsCodeForm } from '#/ui/form/BuildSmsCodeForm.tsx'
import { LoginFrame } from './LoginFrame.tsx'

/** Logs in with the code of the text message. */
export function LoginSmsCodePage({ args: { mobile, openId } }: { args: ArgumentsOf<'/loginThird'> }) {
  return (
    <LoginFrame>
      <BuildSmsCodeForm
        mobile={mobile}
        onComplete={(code) => handleLoginResult(() => authService.submitSmsLogin(mobile, code, openId))}
      />
    </LoginFrame>
  )
}
