/*
 * Shows the user's avatar, nickname and invitation status, and leads from each row to the way of
 * changing it. The first two come from the global user, while the invitation comes from the page
 * state, which loads it separately. When that load fails for want of a login, a notice with a
 * retry takes the place of the whole list; other failures leave the list usable.
 */
import { observer } from 'mobx-react-lite'
import { maskPhoneNumber } from '#/lib/masks.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { isLoginMissing } from '#/net/RequestFailure.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { PageNotice } from '#/ui/list/PageNotice.tsx'
import { useRetryLoading } from '#/ui/list/useRetryLoading.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { SettingsList } from '#/ui/settings/SettingsList.tsx'
import { SettingsSection } from '#/ui/settings/SettingsSection.tsx'
import { SettingsTile } from '#/ui/settings/SettingsTile.tsx'
import { changeAvatar } from './changeAvatar.ts'
import { PersonalInfoPageState } from './PersonalInfoPageState.ts'

export const PersonalInfoPage = observer(function PersonalInfoPage() {
  // The invitation row is keyed by inviterText, so React mounts a fresh row when the status
  // changes instead of updating the old one.
  const state = usePageState(() => new PersonalInfoPageState())
  useRetryLoading(state.invite)
  // Without a known user, the avatar is left out and the nickname is an empty string, so the rows
  // still render.
  const { avatar, nickname = '' } = appGlobals.currentUser ?? {}
  return (
    <PageFrame topBar={<BuildAppBar title="个人信息" />}>
      {isLoginMissing(state.invite.failure) ? (
        <PageNotice message={state.invite.failure} onRetry={() => state.invite.refresh()} />
      ) : (
        <SettingsList>
          <SettingsSection>
            <SettingsTile
              title="头像"
              value={
                avatar && (
                  <NetworkImageView address={avatar} width={48} height={48} className="rounded-[28px]" />
                )
              }
              onTap={changeAvatar}
            />
            <SettingsTile
              title="昵称"
              value={maskPhoneNumber(nickname)}
              onTap={() => pushNamedRoute('/nickname')}
            />
            <SettingsTile
              key={state.inviterText}
              title="邀请码绑定"
              value={state.inviterText}
              onTap={() => state.bindInviter()}
            />
          </SettingsSection>
        </SettingsList>
      )}
    </PageFrame>
  )
})
