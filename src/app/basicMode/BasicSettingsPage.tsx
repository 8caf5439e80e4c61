/*
 * Lists what can be set or read in basic mode: the mode switch, the legal documents, and the
 * company name with the application's version at the foot. Most document rows go through one small
 * tile that opens an agreement by its key, while the privacy policy has an opener of its own. The
 * switch card is the same one that the explaining page shows.
 */
import { observer } from 'mobx-react-lite'
import { appGlobals } from '#/store/appGlobals.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { type Agreement, openAgreement, openPrivacyPolicy } from '#/ui/page/openAgreement.ts'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { SettingsList } from '#/ui/settings/SettingsList.tsx'
import { SettingsSection } from '#/ui/settings/SettingsSection.tsx'
import { SettingsTile } from '#/ui/settings/SettingsTile.tsx'
import { BasicModeSwitch } from './BasicModeSwitch.tsx'

export const BasicSettingsPage = observer(function BasicSettingsPage() {
  const { companyName } = appGlobals.config.appInfo
  return (
    <PageFrame topBar={<BuildAppBar title="设置" />}>
      <SettingsList>
        <BasicModeSwitch />
        <SettingsSection>
          <DocumentTile title="用户协议" address="userUrl" />
          <SettingsTile title="个人信息保护政策" onTap={openPrivacyPolicy} />
          <DocumentTile title="个人信息第三方共享清单" address="shareUrl" />
          <DocumentTile title="个人信息收集及使用清单" address="collectUrl" />
        </SettingsSection>
        <footer className="mt-auto flex flex-col items-center gap-1.5 pt-4 text-[13px] text-muted">
          <span>{companyName}</span>
          <span>{__APP_VERSION__}</span>
        </footer>
      </SettingsList>
    </PageFrame>
  )
})

/**
 * The address is a key of type Agreement, not a link, and openAgreement takes the title as a
 * function, hence the arrow around it.
 */
function DocumentTile({ title, address }: { title: string; address: Agreement }) {
  return <SettingsTile title={title} onTap={() => openAgreement(address, () => title)} />
}
