/*
 * Fills the page with the notice that the goods don't exist or are no longer sold, and a button
 * that closes it.
 */
import { useClose } from '#/navigator/useEntry.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'

export function GoodsAreGone() {
  const close = useClose()
  return (
    <PageFrame>
      <div className="flex h-full flex-col items-center justify-center gap-4 text-base text-muted">
        商品不存在或已下架
        <AppButton label="返回" height={44} innerPadding={32} onTap={() => close()} />
      </div>
    </PageFrame>
  )
}
