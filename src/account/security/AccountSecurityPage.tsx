/*
 * Shows the phone number, real name and the WeChat and Alipay bindings, with ways to change them,
 * log out or delete the account. The name and number come from the global user, while the binding
 * statuses and the guest flag come from the page state. Three views follow from that state: a
 * login notice for guests, an overlay during the first load, and otherwise the list.
 */
import { observer } from 'mobx-react-lite'
import { logOut } from '#/actions/login/logOut.ts'
import { maskPhoneNumber, maskRealName } from '#/lib/masks.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { loginMissingFailure } from '#/net/RequestFailure.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { BottomSafeButton } from '#/ui/form/BottomSafeButton.tsx'
import { LoadingOverlay } from '#/ui/LoadingOverlay.tsx'
import { PageNotice } from '#/ui/list/PageNotice.tsx'
import { useRetryOnConnection } from '#/ui/list/useRetryOnConnection.ts'
import { useRetryOnceUserIsKnown } from '#/ui/list/useRetryOnceUserIsKnown.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { SettingsList } from '#/ui/settings/SettingsList.tsx'
import { SettingsSection } from '#/ui/settings/SettingsSection.tsx'
import { SettingsTile } from '#/ui/settings/SettingsTile.tsx'
import { AccountSecurityPageState } from './AccountSecurityPageState.ts'

/**
 * Created once, as both the guest view and the normal view use the same bar.
 */
const title = <BuildAppBar title="账户与安全" />

export const AccountSecurityPage = observer(function AccountSecurityPage() {
  const state = usePageState((closed) => new AccountSecurityPageState(closed))
  // Defined only while at least one binding status is unknown, so the two hooks below get nothing
  // to retry once both are known.
  const complete = state.isIncomplete ? () => state.loadAccountSecurityInfo() : undefined
  useRetryOnConnection(complete)
  // Held back during the first load, which would otherwise be started a second time when the user
  // becomes known.
  useRetryOnceUserIsKnown(state.loading ? undefined : complete)
  const { mobile = '', realName = '' } = appGlobals.currentUser ?? {}
  // This early return has to stay below the hooks, since React needs them to run in the same order
  // on each render.
  if (state.isGuest)
    return (
      <PageFrame topBar={title}>
        <PageNotice message={loginMissingFailure()} onRetry={() => state.loadAccountSecurityInfo()} />
      </PageFrame>
    )
  // The prefixes in the keys of the two binding rows keep them distinct: with both accounts bound,
  // the bare values would both be "true". A changed status also mounts a fresh row.
  return (
    <PageFrame
      topBar={title}
      bottomButton={<BottomSafeButton label="退出登录" icon="logout" onTap={logOut} />}
    >
      {state.loading ? (
        <LoadingOverlay />
      ) : (
        <SettingsList>
          <SettingsSection>
            <SettingsTile
              title="手机号"
              value={maskPhoneNumber(mobile)}
              onTap={() => pushNamedRoute('/phonePage')}
            />
            <SettingsTile
              title="实名"
              value={maskRealName(realName)}
              onTap={() => pushNamedRoute('/realName')}
            />
            <SettingsTile
              key={`weChat ${state.isWeChatBound}`}
              title="微信授权"
              value={authorisation(state.isWeChatBound)}
              onTap={() => state.bindWeChatAccount()}
            />
            <SettingsTile
              key={`alipay ${state.isAlipayBound}`}
              title="支付宝授权"
              value={authorisation(state.isAlipayBound)}
              onTap={() => state.handleAlipayAuthResult()}
            />
            <SettingsTile title="账户注销" onTap={() => pushNamedRoute('/accountCancel')} />
          </SettingsSection>
        </SettingsList>
      )}
    </PageFrame>
  )
})

function authorisation(isBound: boolean | undefined) {
  // Undefined means the status has not loaded, which must be told apart from false before the
  // truth test below. A tap on such a row loads the status instead of starting a binding.
  if (isBound === undefined) return '点击重试'
  return isBound ? '已授权' : '未授权'
}
