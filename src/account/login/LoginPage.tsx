/*
 * Draws the first login screen: the logo with the app's description, a WeChat button if WeChat is
 * installed, a button for phone numbers and the row for the agreement. The WeChat button hands
 * over to the page state, while the phone button pushes its route directly. The row and the state
 * work on the same consent object, so the state's question before a WeChat login concerns the
 * consent that the row shows.
 */
import { observer } from 'mobx-react-lite'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { AgreementRow } from './AgreementRow.tsx'
import { LoginFrame } from './LoginFrame.tsx'
import { LoginPageState } from './LoginPageState.ts'
import { LogoButton } from './LogoButton.tsx'

/** Offers the ways to log in. */
export const LoginPage = observer(function LoginPage() {
  // hasWeChat is false at first, so the page begins without the WeChat button and gains it when
  // the state has its answer; the observer redraws it then.
  const state = usePageState((closed) => new LoginPageState(closed))
  const { appName, appDesc1, appDesc2 } = appGlobals.config.appInfo
  return (
    <LoginFrame>
      <div className="flex h-full flex-col items-center overflow-y-auto px-6 pb-[calc(var(--inset-bottom)+24px)]">
        <div className="min-h-4 flex-2" />
        <img
          src="/assets/images/logo.svg"
          alt={appName}
          className="h-16 rounded-[10px] shadow-[0_8px_24px] shadow-main/30"
        />
        <p className="mt-2.5 mb-[50px] text-lg">
          {appDesc1}
          <span className="text-main">★</span>
          {appDesc2}
        </p>
        {state.hasWeChat && (
          <div className="mb-5 w-full">
            <LogoButton label="微信登录" style="wechat" onTap={() => state.startWeChatLogin()} />
          </div>
        )}
        <button
          type="button"
          className="finger-sized h-[33px] shrink-0 rounded-full border border-faint px-5 text-[14.52px] active:opacity-60"
          onClick={() => pushNamedRoute('/loginSecond')}
        >
          手机号码注册/登录
        </button>
        <div className="min-h-8 flex-3" />
        <AgreementRow consent={state.consent} />
      </div>
    </LoginFrame>
  )
})
