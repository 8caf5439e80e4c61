import { observer } from 'mobx-react-lite'
import { appGlobals } from '#/store/appGlobals.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { openAgreement, openPrivacyPolicy } from '#/ui/page/openAgreement.ts'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { BasicModeSwitch } from './BasicModeSwitch.tsx'

export const BasicSettingsPage = observer(function BasicSettingsPage() {
  const { companyName } = appGlobals.config.appInfo
  return (
    <PageFrame topBar={<BuildAppBar title="设置" />}>
      <div className="flex h-full flex-col gap-2.5 overflow-y-auto px-3 pt-2.5">
        <BasicModeSwitch />
        <section className="divide-y divide-line rounded-xl bg-surface px-4">
          <DocumentRow title="用户协议" open={(title) => openAgreement('userUrl', () => title)} />
          <DocumentRow title="个人信息保护政策" open={openPrivacyPolicy} />
          <DocumentRow
            title="个人信息第三方共享清单"
            open={(title) => openAgreement('shareUrl', () => title)}
          />
          <DocumentRow
            title="个人信息收集及使用清单"
            open={(title) => openAgreement('collectUrl', () => title)}
          />
        </section>
        <footer className="mt-auto flex flex-col items-center gap-1.5 pt-4 pb-[calc(var(--inset-bottom)+16px)] text-[13px] text-muted">
          <span>{companyName}</span>
          <span>{__APP_VERSION__}</span>
        </footer>
      </div>
    </PageFrame>
  )
})

function DocumentRow({ title, open }: { title: string; open: (title: string) => unknown }) {
  return (
    <button
      type="button"
      className="flex min-h-[52px] w-full items-center justify-between text-left text-[15px]"
      onClick={() => open(title)}
    >
      {title}
      <Icon name="chevronRight" size={18} colour="var(--faint)" />
    </button>
  )
}
