/*
 * Lists the settings in sections whose tiles lead to other pages, to agreements or to the phone's
 * notification settings. The page loads nothing and holds no state of its own; a tile hands its
 * tap straight to a navigation or bridge function. Its only condition is the login: what concerns
 * an account is left out for a guest, while the general and legal entries stay within reach.
 */
import { observer } from 'mobx-react-lite'
import { openNotificationSettings } from '#/bridge/phoneSettings.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { openAgreement, openPrivacyPolicy } from '#/ui/page/openAgreement.ts'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { SettingsList } from '#/ui/settings/SettingsList.tsx'
import { SettingsSection } from '#/ui/settings/SettingsSection.tsx'
import { SettingsTile } from '#/ui/settings/SettingsTile.tsx'

/**
 * An observer, because MobX tracks observable values only where they are read during such a
 * render. If the login flag were read once at module level instead, the list would keep the tiles
 * of that moment.
 */
export const SettingsPage = observer(function SettingsPage() {
  // One flag governs two places: the whole account section, and the feedback tile within the
  // general section. A guest sees two sections with five tiles, one general and four about the
  // application; a user who is logged in sees three sections with nine. A new tile that needs an
  // account has to be put behind this flag as well.
  const { loggedIn } = appGlobals
  return (
    <PageFrame topBar={<BuildAppBar title="设置" />}>
      <SettingsList>
        {loggedIn && (
          <SettingsSection title="账户管理">
            <SettingsTile
              title="完善个人信息"
              icon="person"
              colour="#2196f3"
              onTap={() => pushNamedRoute('/personalPage')}
            />
            <SettingsTile
              title="账户与安全"
              icon="shield"
              colour="#4caf50"
              onTap={() => pushNamedRoute('/authPage')}
            />
            <SettingsTile
              title="地址管理"
              icon="location"
              colour="#ff9800"
              onTap={() => pushNamedRoute('/addressList')}
            />
          </SettingsSection>
        )}
        <SettingsSection title="通用">
          <SettingsTile
            title="推送设置"
            icon="bellOutline"
            colour="#9c27b0"
            onTap={openNotificationSettings}
          />
          {loggedIn && (
            <SettingsTile
              title="吐槽我们"
              icon="speechBubble"
              colour="#009688"
              onTap={() => pushNamedRoute('/feedback')}
            />
          )}
        </SettingsSection>
        <SettingsSection title="关于">
          <SettingsTile
            title="关于我们"
            icon="info"
            colour="#3f51b5"
            onTap={() => pushNamedRoute('/aboutUs')}
          />
          <SettingsTile title="隐私政策" icon="policy" colour="#00bcd4" onTap={openPrivacyPolicy} />
          <SettingsTile
            title="个人信息收集清单"
            icon="list"
            colour="#795548"
            onTap={() => openAgreement('collectUrl', () => '个人信息收集清单')}
          />
          <SettingsTile
            title="个人信息共享清单"
            icon="share"
            colour="#e91e63"
            onTap={() => openAgreement('shareUrl', () => '个人信息共享清单')}
          />
        </SettingsSection>
      </SettingsList>
    </PageFrame>
  )
})
