import { observer } from 'mobx-react-lite'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { LogoButton } from '#/ui/form/LogoButton.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { AgreementRow } from './AgreementRow.tsx'
import { LoginPageState } from './LoginPageState.ts'

/** Offers the ways to log in. */
export const LoginPage = observer(function LoginPage() {
  const state = usePageState((closed) => new LoginPageState(closed))
  const { appName, appDesc1, appDesc2 } = appGlobals.config.appInfo
  return (
    <PageFrame topBar={<BuildAppBar />}>
      <div className="flex h-full flex-col items-center overflow-y-auto px-8 pt-12 pb-6">
        <img src="/assets/images/logo.svg" alt={appName} className="h-16 rounded-[10px]" />
        <p className="mt-2.5 mb-[50px] text-muted text-base">
          {appDesc1}★{appDesc2}
        </p>
        {state.hasWeChat && (
          <div className="mb-5 w-full">
            <LogoButton label="微信登录" style="wechat" onTap={() => state.startWeChatLogin()} />
          </div>
        )}
        <button
          type="button"
          className="finger-sized h-[33px] rounded-full border border-line px-5 text-[14.52px] active:opacity-60"
          onClick={() => pushNamedRoute('/loginSecond')}
        >
          手机号码注册/登录
        </button>
        <div className="mt-8">
          <AgreementRow consent={state.consent} />
        </div>
      </div>
    </PageFrame>
  )
})
