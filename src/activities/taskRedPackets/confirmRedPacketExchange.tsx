/*
 * Puts the price, description and cost of an offer into a dialog and turns its answer into a
 * boolean, so the caller can simply await it before spending.
 */
import { formatCentsAsYuan } from '#/lib/money.ts'
import { useClose } from '#/navigator/useEntry.ts'
import type { TaskRedPacketConfig } from '#/services/activities/UserTaskApi.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { DialogAnswers } from '#/ui/dialogs/DialogAnswers.tsx'
import { showAppDialog } from '#/ui/dialogs/showAppDialog.tsx'

/** Asks whether points shall be spent on a red packet. */
export async function confirmRedPacketExchange(offer: TaskRedPacketConfig): Promise<boolean> {
  // Just an explicit true counts as consent. A dialog that closes with any other value, or none,
  // means no.
  return (await showAppDialog(<Question {...offer} />)) === true
}

function Question({ price, point, description }: TaskRedPacketConfig) {
  // The value given to close becomes the dialog's answer, so the yes button has to pass true.
  const close = useClose()
  const { pointsAlias, config } = appGlobals
  return (
    <div className="text-center">
      <h2 className="font-bold text-lg">是否兑换{config.appInfo.appName}红包</h2>
      <div className="mt-6 flex items-center gap-2 rounded-lg bg-fill p-3 text-base">
        <p className="shrink-0">
          <b className="text-xl">{formatCentsAsYuan(price)}</b>元
        </p>
        <span className="h-3.75 w-px shrink-0 bg-text/30" />
        <p className="min-w-0 flex-1 text-right">{description}</p>
      </div>
      <p className="mt-3 mb-5">
        需消耗{point}
        {pointsAlias}
      </p>
      <DialogAnswers no="暂不兑换" yes="兑换" spends onYes={() => close(true)} />
    </div>
  )
}
