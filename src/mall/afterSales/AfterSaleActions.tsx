import { pushNamedRoute } from '#/navigator/stack.ts'
import type { AfterSaleRecord } from '#/services/mall/AfterSaleService.ts'
import { BottomBar } from '#/ui/page/BottomBar.tsx'
import { RecordButton } from '../records/RecordButton.tsx'
import { cancelAfterSaleWithConfirm } from './cancelAfterSale.ts'

/** Buttons for what the server allows now, and for customer service. */
export function AfterSaleActions({ afterSale: { id, buttons } }: { afterSale: AfterSaleRecord }) {
  return (
    <BottomBar className="flex-wrap justify-end gap-2">
      {buttons.includes('cancel') && (
        <RecordButton label="取消申请" look="plain" large onTap={() => cancelAfterSaleWithConfirm(id)} />
      )}
      {buttons.includes('delivery') && (
        <RecordButton
          label="填写退货"
          look="filled"
          large
          onTap={() => pushNamedRoute('/mallAfterSaleReturnDeliveryPage', { id })}
        />
      )}
      <RecordButton label="联系客服" look="plain" large onTap={() => pushNamedRoute('/kefuChatPage')} />
    </BottomBar>
  )
}
