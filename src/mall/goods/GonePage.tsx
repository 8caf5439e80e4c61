import { useClose } from '#/navigator/useEntry.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'

/** Shown in place of a page whose goods, order or group no longer exist. */
export function GonePage({ text, icon = 'parcel' }: { text: string; icon?: IconName }) {
  const close = useClose()
  return (
    <PageFrame>
      <div className="flex h-full flex-col items-center justify-center gap-4 text-base text-muted">
        <Icon name={icon} size={60} colour="var(--faint)" />
        {text}
        <AppButton label="返回" height={44} innerPadding={32} onTap={() => close()} />
      </div>
    </PageFrame>
  )
}
