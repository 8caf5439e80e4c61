/*
 * Leads the user from the consent question to a refusal dialog and back, until one of them gives
 * an outcome. Thinking again repeats the question; closing the app or staying in basic mode ends
 * with false.
 */
import { exitApp } from '#/bridge/exitApp.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { loadBasicMode } from '#/store/privacyConsent.ts'
import { ChoiceDialog, showCustomDialog } from '#/ui/dialogs/ChoiceDialog.tsx'
import { showAppDialog } from '#/ui/dialogs/showAppDialog.tsx'
import { PrivacyConsentDialog } from './PrivacyConsentDialog.tsx'

/** Asks until the user has decided; true when they agreed. The back key leaves the question open. */
export async function askForPrivacyConsent(): Promise<boolean> {
  while (true) {
    const agreed = await showAppDialog<boolean>(<PrivacyConsentDialog />)
    // Only an explicit false goes on to the refusal dialog.
    if (agreed !== false) return agreed === true
    const choice = await showPrivacyRefusalDialog()
    if (choice === 'closeApp') await exitApp()
    if (choice === 'basicMode') await pushNamedRoute('/basicModePage')
    // Basic mode is read anew after its page has closed: whoever came back without turning it on
    // is asked again.
    const askAgain = choice === 'thinkAgain' || (choice === 'basicMode' && !(await loadBasicMode()))
    if (!askAgain) return false
  }
}

async function showPrivacyRefusalDialog() {
  const answer = await showCustomDialog(
    <ChoiceDialog
      message="十分抱歉，若您不同意更改后的《用户协议》和《个人信息保护政策》，我们将无法为您提供服务。"
      firstChoice="关闭应用"
      secondChoice="我再想想"
      thirdAction="使用基本功能模式"
    />,
  )
  // The answer is an index, so this order must match the choices above: 0 closes the app, 1 thinks
  // again, 2 is basic mode.
  return (['closeApp', 'thinkAgain', 'basicMode'] as const)[answer]
}
