import { useClose } from '#/navigator/useEntry.ts'
import { DialogAnswers } from '#/ui/dialogs/DialogAnswers.tsx'
import { showAppDialog } from '#/ui/dialogs/showAppDialog.tsx'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'

/** Asks whether a red packet from tasks shall be used on an order, which can't be undone. */
export async function confirmUseOrderForRedPacket(): Promise<boolean> {
  return (await showAppDialog(<Question />, { width: 400, dismissible: true })) === true
}

function Question() {
  const close = useClose()
  return (
    <div className="flex flex-col items-center text-center">
      <AssetPicture name="order/question" width={64} />
      <h2 className="mt-2 font-semibold text-base">是否将该订单用来核销红包</h2>
      <p className="mt-6">确定后该红包金额会加入订单返佣中</p>
      <DialogAnswers spends onYes={() => close(true)} />
    </div>
  )
}
