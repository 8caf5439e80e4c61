/*
 * Takes a phone number and the consent, and asks for a code by text message. The field's submit
 * and the button call the same method of the state. The button's colours follow whether the number
 * is whole, but it can be tapped either way, because the state checks the number itself.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { PhoneNumberField } from '#/ui/form/PhoneNumberField.tsx'
import { AgreementRow } from './AgreementRow.tsx'
import { LoginFrame } from './LoginFrame.tsx'
import { LoginPhonePageState } from './LoginPhonePageState.ts'
import { LogoButton } from './LogoButton.tsx'

/** Asks for a phone number; a new one gets an account. */
export const LoginPhonePage = observer(function LoginPhonePage({
  args,
}: {
  /**
   * openId is there when a WeChat login led here, and left out when the user chose the phone
   * button.
   */
  args: ArgumentsOf<'/loginSecond'>
}) {
  // Keeps the state of the first render, so the typed number outlasts redraws; a later change of
  // args.openId would not reach it.
  const [state] = useState(() => new LoginPhonePageState(args.openId))
  return (
    <LoginFrame>
      <div className="h-full overflow-y-auto px-4 pt-[30px] pb-5">
        <h1 className="font-medium text-2xl">欢迎登录</h1>
        <p className="mt-2 mb-[30px] truncate text-muted">未注册的手机号将自动创建账号</p>
        <PhoneNumberField
          digits={state.mobile}
          hint="请输入手机号"
          onChange={(digits) => {
            state.mobile = digits
          }}
          onSubmit={() => state.requestLoginSmsCode()}
        />
        <div className="mt-5 mb-2.5">
          <AgreementRow consent={state.consent} />
        </div>
        <LogoButton
          label="获取验证码"
          style="black"
          showLogo={false}
          fillColour={state.isNumber ? 'var(--main)' : 'var(--fill)'}
          textColour={state.isNumber ? 'var(--on-main)' : 'var(--faint)'}
          onTap={() => state.requestLoginSmsCode()}
        />
      </div>
    </LoginFrame>
  )
})
