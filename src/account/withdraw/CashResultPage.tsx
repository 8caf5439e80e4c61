/*
 * Shows a fixed message and one button that closes the page; it takes no parameters, so the text
 * is the same whatever the cause was.
 */
import { useClose } from '#/navigator/useEntry.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'

/** Says that a withdrawal has failed. The operator's links lead here. */
export function CashResultPage() {
  // The button calls this through an arrow function, so nothing that a tap may pass along reaches
  // it as an argument.
  const close = useClose()
  return (
    <PageFrame topBar={<BuildAppBar title="提现结果" />}>
      <div className="flex flex-col items-center gap-3 p-4 pt-[66px]">
        <AssetPicture name="cash/failed" width={80} />
        <p className="text-balance text-center font-semibold text-base">提现申请提交失败，请重新提交</p>
        <div className="mt-3 w-full px-4">
          <AppButton label="返回" icon="chevronLeft" onTap={() => close()} />
        </div>
      </div>
    </PageFrame>
  )
}
