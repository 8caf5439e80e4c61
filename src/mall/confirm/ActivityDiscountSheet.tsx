/*
 * Opens a bottom sheet that lists discounted order lines under the total taken off. The caller
 * brings both: the total is shown as given and not added up from the lines. An empty list still
 * opens the sheet, with a text in place of the rows.
 */
import { type Fen, yuanText } from '#/lib/money.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { Sheet } from '#/ui/dialogs/Sheet.tsx'
import { showBottomSheet } from '#/ui/dialogs/showAppDialog.tsx'
import { BottomSafeButton } from '#/ui/form/BottomSafeButton.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import type { DiscountedLine } from './activityDiscounts.ts'

interface ActivityDiscountSheetProps {
  /**
   * skuId is the key of a row, so it has to be unique within the list.
   */
  lines: DiscountedLine[]
  /**
   * An amount in fen; yuanText turns it into the text shown.
   */
  discountPrice: Fen
}

/** Shows for which goods the activities take something off. */
export function showActivityDiscountSheet(lines: DiscountedLine[], discountPrice: Fen) {
  return showBottomSheet(<ActivityDiscountSheet lines={lines} discountPrice={discountPrice} />)
}

function ActivityDiscountSheet({ lines, discountPrice }: ActivityDiscountSheetProps) {
  const close = useClose()
  return (
    <Sheet title="活动优惠" bottomButton={<BottomSafeButton label="确定" height={44} onTap={close} />}>
      <p className="px-4 py-3 text-success">共优惠 {yuanText(discountPrice)}</p>
      <ul className="space-y-3 px-4">
        {lines.map(({ skuId, picUrl = '', spuName, skuText, discount }) => (
          <li key={skuId} className="flex items-center gap-3">
            <NetworkImageView address={picUrl} width={48} height={48} className="shrink-0 rounded-lg" />
            <div className="min-w-0 flex-1">
              <p className="truncate">{spuName}</p>
              {skuText && <p className="mt-1 truncate text-muted text-xs">{skuText}</p>}
            </div>
            <span className="text-success">-{yuanText(discount)}</span>
          </li>
        ))}
        {lines.length === 0 && <li className="py-6 text-center text-muted">暂无活动优惠明细</li>}
      </ul>
    </Sheet>
  )
}
