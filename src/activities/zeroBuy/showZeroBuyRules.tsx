import { observer } from 'mobx-react-lite'
import { pushView } from '#/navigator/stack.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { Barrier } from '#/ui/dialogs/Barrier.tsx'
import { useDialogPanel } from '#/ui/dialogs/useDialogPanel.ts'
import { RoundButton } from '#/ui/icons/RoundButton.tsx'

export function showZeroBuyRules() {
  pushView(<ZeroBuyRulesDialog />, { seeThrough: true })
}

const ZeroBuyRulesDialog = observer(function ZeroBuyRulesDialog() {
  const close = useClose()
  const { appName } = appGlobals.config.appInfo
  return (
    <div className="flex h-full flex-col items-center justify-center gap-5 px-6 py-[calc(var(--inset-top)+12px)] transition-opacity duration-200 starting:opacity-0">
      <Barrier dismissible={false} />
      <div
        {...useDialogPanel()}
        className="relative min-h-0 overflow-y-auto rounded-3xl bg-page p-5 leading-normal outline-none"
      >
        <h2 className="mb-3 text-center font-semibold text-lg">0元购规则</h2>
        <p>1.”新人0元购“商品每人只可领取2次，且领取后不可更换商品；</p>
        <p>
          2.新人订单解锁后，可获得1元现金返现，若中途取消订单或发生退款，则取消1元现金返还，且丧失新人资格；
        </p>
        <p>3.返现在”我的-&gt;”我的订单“领取，需要等待订单解锁；</p>
        <p>4.同一设备号、手机号、淘宝号、收款账号、收获地址默认判定为同一用户；</p>
        <p>5.恶意行为：对于虚假交易及作弊用户，{appName}有权随时取消其参与资格。</p>
      </div>
      <RoundButton icon="close" label="关闭" className="size-9 shrink-0" onTap={() => close()} />
    </div>
  )
})
