/*
 * Draws the form for the inviter's code; the text, the check and the sending are in
 * LoginInviteCodePageState. As an observer it is drawn again when the state changes, such as when
 * a remembered code is filled in or skipping becomes possible.
 */
import { observer } from 'mobx-react-lite'
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { LineField } from '#/ui/form/LineField.tsx'
import { LoginFrame } from './LoginFrame.tsx'
import { LoginInviteCodePageState } from './LoginInviteCodePageState.ts'

/** Asks a new user who has invited them. However the page closes, the login goes on. */
export const LoginInviteCodePage = observer(function LoginInviteCodePage() {
  const close = useClose()
  // The state closes the page itself once the code is accepted, so it is given the same close
  // function that the skip button calls.
  const state = usePageState(() => new LoginInviteCodePageState(close))
  return (
    <LoginFrame>
      <div className="h-full overflow-y-auto px-4 py-[30px]">
        <h1 className="mb-[30px] text-2xl">请输入邀请信息</h1>
        <LineField
          value={state.entry}
          hint="请输入邀请码或者邀请人手机号"
          maxLength={13}
          onChange={(text) => {
            // The text is kept as typed, spaces included; the state removes them for the check and
            // for sending. Submitting from the keyboard doesn't pass through the button's enabled
            // flag, so submitInviteCode checks again.
            state.entry = text
          }}
          onSubmit={() => state.submitInviteCode()}
        />
        <div className="mt-5">
          <AppButton
            label="提交"
            icon="login"
            enabled={state.canBeSent}
            onTap={() => state.submitInviteCode()}
          />
        </div>
        {state.mayBeSkipped && (
          <button
            type="button"
            className="finger-sized mx-auto mt-5 block text-base text-muted active:opacity-60"
            onClick={() => close()}
          >
            下次填写&gt;
          </button>
        )}
      </div>
    </LoginFrame>
  )
})
