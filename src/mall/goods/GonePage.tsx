import { useClose } from '#/navigator/useEntry.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'

/** In place of a page whose content there is no longer. */
export function GonePage({ text }: { text: string }) {
  const close = useClose()
  return (
    <PageFrame>
      <div className="flex h-full flex-col items-center justify-center gap-4 text-base text-muted">
        {text}
        <AppButton label="返回" height={44} innerPadding={32} onTap={() => close()} />
      </div>
    </PageFrame>
  )
}
