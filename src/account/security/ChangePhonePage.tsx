/*
 * Takes a new phone number, checks it on the device, has a code sent to it and then opens the page
 * for that code. The button and the field's submit share one handler, so both pass the same
 * checks. The number is not changed here: it only travels on as an argument of the route.
 */
import { useState } from 'react'
import { sendSmsCodeWithCaptcha } from '#/actions/login/sendSmsCodeWithCaptcha.tsx'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { PhoneNumberField } from '#/ui/form/PhoneNumberField.tsx'
import { isWholePhoneNumber } from '#/ui/form/phoneNumber.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { showToast } from '#/ui/showToast.tsx'

/** Asks for another phone number, which has to prove itself with a code. */
export function ChangePhonePage() {
  const [mobile, setMobile] = useState('')

  async function submitNewPhone() {
    const mistake = mistakeIn(mobile)
    if (mistake) return showToast(mistake)
    // The next page opens only once the sending has reported success; otherwise the user stays
    // here with the typed number still in the field.
    if (await sendSmsCodeWithCaptcha(mobile, 2)) void pushNamedRoute('/phoneCodePage', { mobile })
  }

  return (
    <PageFrame topBar={<BuildAppBar title="修改手机号" />}>
      <div className="flex flex-col gap-5 p-4">
        <PhoneNumberField
          digits={mobile}
          hint="请输入新手机号"
          onChange={setMobile}
          onSubmit={submitNewPhone}
        />
        <AppButton label="下一步" icon="phone" onTap={submitNewPhone} />
      </div>
    </PageFrame>
  )
}

/**
 * Returns the first complaint that applies; the caller goes on only when there is none. The empty
 * field is handled before the format, so that it gets a message of its own.
 */
function mistakeIn(mobile: string) {
  if (mobile === '') return '手机号不能为空'
  if (!isWholePhoneNumber(mobile)) return '手机号不正确'
  // While no user is loaded, the comparison is with undefined, so a whole number passes.
  return mobile === appGlobals.currentUser?.mobile ? '不能输入原手机号' : ''
}
