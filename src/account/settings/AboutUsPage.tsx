/*
 * Shows the name, version and company of the application, links to its agreements, and offers a
 * check for updates and a way to the filing site. The texts come from the configuration in
 * appGlobals and are read while rendering. The two handlers below the component keep no state on
 * the page: they run at the tap and answer with a toast or a dialog.
 */
import { observer } from 'mobx-react-lite'
import { checkAppUpdate } from '#/actions/update/checkAppUpdate.tsx'
import { openOutside } from '#/bridge/appLauncher.ts'
import { isWebAddress } from '#/bridge/outsideApps.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { askServer } from '#/ui/askServer.ts'
import { PrivacyPolicyLink, UserAgreementLink } from '#/ui/dialogs/AgreementLinks.tsx'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import { showToast } from '#/ui/showToast.tsx'

export const AboutUsPage = observer(function AboutUsPage() {
  const { appName, appDesc1, appDesc2, companyName, appLicense } = appGlobals.config.appInfo
  return (
    <PageFrame topBar={<BuildAppBar title="关于我们" />}>
      <div className="flex h-full flex-col items-center gap-2.5 overflow-y-auto wrap-anywhere px-4 pt-6 pb-[calc(var(--inset-bottom)+20px)] text-center">
        <AssetPicture name="logo" width={100} className="rounded-[25px]" />
        <p className="text-[15px]">
          — {appName} {appDesc1}★{appDesc2} —
        </p>
        <p className="text-muted">V{__APP_VERSION__}</p>
        <button
          type="button"
          className="mt-10 min-h-11 px-6 text-[15px] text-main active:opacity-60"
          onClick={checkUpdateOnDemand}
        >
          检查更新
        </button>
        <p className="mt-auto pt-6">
          <UserAgreementLink /> <PrivacyPolicyLink />
        </p>
        <p className="text-[13px] text-muted">{companyName}</p>
        <button
          type="button"
          className="finger-sized text-[13px] text-muted underline active:opacity-60"
          onClick={openFilingSite}
        >
          {appLicense}
        </button>
      </div>
    </PageFrame>
  )
})

/** Offers a newer version, which the user may put off here in any case. */
async function checkUpdateOnDemand() {
  // The check runs inside askServer and is marked as asked for by the user.
  const isNewer = await askServer(() => checkAppUpdate({ onDemand: true }))
  // Strictly false: a missing result, such as undefined, must not be announced as being up to
  // date.
  if (isNewer === false) showToast('已是最新版本')
}

/** Leads to the authority at which the application is registered. */
async function openFilingSite() {
  // Read at the tap and not handed over by the page, so the address is the one configured at that
  // moment.
  const { appLicenseUrl } = appGlobals.config.appInfo
  // Without a usable web address the tap ends silently, before the dialog could promise a site
  // that cannot be opened.
  if (!isWebAddress(appLicenseUrl)) return
  // The user has to agree before the application is left; a declined dialog ends here.
  if (await showTipConfirmDialog('即将打开工信部官网', { confirmText: '打开' }))
    await openOutside(appLicenseUrl)
}
