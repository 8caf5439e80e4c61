import { authService, type SmsScene } from '#/services/account/AuthService.ts'
import { askServer } from '#/ui/askServer.ts'
import { showAppDialog } from '#/ui/dialogs/showAppDialog.tsx'
import { SliderCaptcha } from './captcha/SliderCaptcha.tsx'

/** Has a code sent by text message once the user has solved a puzzle. Returns whether it was sent. */
export async function sendSmsCodeWithCaptcha(mobile: string, scene: SmsScene): Promise<boolean> {
  const captchaVerification = await showAppDialog<string>(<SliderCaptcha />, { width: 330 })
  if (!captchaVerification) return false
  const isSent = await askServer(() => authService.sendSmsCodeWithCaptcha(mobile, scene, captchaVerification))
  return isSent === true
}
