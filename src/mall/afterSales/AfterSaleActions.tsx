/*
 * Fits the bottom bar of a return to its `buttons`: 'cancel' leads to the confirmation, 'delivery'
 * to the form for the shipment. Customer service has no condition, so the bar is never empty.
 * Nothing here changes the record, so a new set of buttons has to arrive through the `afterSale`
 * property.
 */
import { pushNamedRoute } from '#/navigator/stack.ts'
import type { AfterSaleRecord } from '#/services/mall/AfterSaleService.ts'
import { Button } from '#/ui/form/Button.tsx'
import { BottomBar } from '#/ui/page/BottomBar.tsx'
import { cancelAfterSaleWithConfirm } from './cancelAfterSale.ts'

/** Buttons for what the server allows now, and for customer service. */
export function AfterSaleActions({ afterSale: { id, buttons } }: { afterSale: AfterSaleRecord }) {
  return (
    <BottomBar className="flex-wrap justify-end gap-2">
      {buttons.includes('cancel') && (
        <Button size="medium" look="grey" onClick={() => cancelAfterSaleWithConfirm(id)}>
          取消申请
        </Button>
      )}
      {buttons.includes('delivery') && (
        <Button size="medium" onClick={() => pushNamedRoute('/mallAfterSaleReturnDeliveryPage', { id })}>
          填写退货
        </Button>
      )}
      <Button size="medium" look="grey" onClick={() => pushNamedRoute('/kefuChatPage')}>
        联系客服
      </Button>
    </BottomBar>
  )
}
