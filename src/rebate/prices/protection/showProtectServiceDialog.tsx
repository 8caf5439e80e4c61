/*
 * Explains the price protection service in a dialog that closes by its button or by being
 * dismissed.
 */
import { useClose } from '#/navigator/useEntry.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { showAppDialog } from '#/ui/dialogs/showAppDialog.tsx'
import { Button } from '#/ui/form/Button.tsx'

export function showProtectServiceDialog() {
  // Nothing waits for the dialog, so the caller goes on at once.
  void showAppDialog(<ProtectServiceDialog />, { dismissible: true })
}

function ProtectServiceDialog() {
  const close = useClose()
  const { appName } = appGlobals.config.appInfo
  // The text is one string with line breaks in it, which whitespace-pre-line keeps visible.
  return (
    <>
      <h2 className="text-center font-semibold text-lg">价保服务说明</h2>
      <p className="mt-3 mb-5 whitespace-pre-line leading-[1.6]">
        {`1. 在${appName}下单购买商品\n2. 系统自动监控商品价格变化\n3. 商品降价时通过微信提醒您\n4. 前往对应平台官方申请价保补偿\n\n目前支持：淘宝、京东、唯品会`}
      </p>
      <Button size="wide" onClick={() => close()}>
        我知道了
      </Button>
    </>
  )
}
