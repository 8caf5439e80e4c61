import { forgetRequestedAddress } from '#/navigator/address.ts'
import { resetToRoute } from '#/navigator/stack.ts'
import { setBasicMode, setPrivacyAgreed } from '#/store/privacyConsent.ts'
import { AgreementConsentDialog } from '#/ui/dialogs/AgreementConsentDialog.tsx'
import { ChoiceDialog, showCustomDialog } from '#/ui/dialogs/ChoiceDialog.tsx'
import { showAppDialog } from '#/ui/dialogs/showAppDialog.tsx'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'

/** Asks for consent; with it basic mode ends and the whole application opens. */
export async function promptFullModeConsent() {
  if (!(await showAppDialog<boolean>(<AgreementConsentDialog />))) return
  await setPrivacyAgreed()
  await setBasicMode(false)
  resetToRoute('/index')
}

/** Switches basic mode on or off once the user has confirmed it. */
export async function onBasicModeChoice(on: boolean) {
  if (on) {
    if (!(await confirmEnterBasicMode())) return
    await setBasicMode(true)
    forgetRequestedAddress()
    resetToRoute('/basicHome')
  } else {
    const message = '关闭后将退出基本功能模式，需同意隐私政策后使用完整功能'
    if (await showTipConfirmDialog(message, { confirmText: '关闭', cancelText: '我再想想' })) {
      await leaveBasicMode()
    }
  }
}

async function confirmEnterBasicMode(): Promise<boolean> {
  const answer = await showCustomDialog(
    <ChoiceDialog
      title="确认开启基本功能模式"
      message="开启后，仅能使用商品列表浏览功能"
      firstChoice="我再想想"
      secondChoice="开启"
    />,
  )
  return answer === 1
}

/** Back to the start page, which asks for consent again. */
async function leaveBasicMode() {
  await setBasicMode(false)
  resetToRoute('/')
}

/** Goods can only be looked at in basic mode; returns whether the user wants more. */
export async function showBasicListGoodsPrompt(): Promise<boolean> {
  const answer = await showCustomDialog(
    <ChoiceDialog
      title="温馨提示"
      message="基本功能模式仅支持使用商品列表浏览功能，进入标准模式体验更多功能"
      firstChoice="取消"
      secondChoice="立即体验"
    />,
  )
  return answer === 1
}
