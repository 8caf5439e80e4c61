/*
 * Shows a row of three buttons that copy the shop's name, open the red packet page and run the
 * caller's handler.
 */
import { copyText } from '#/actions/share/copyText.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'

interface ShopActionsProps {
  shopName: string
  labels: readonly [copy: string, redPacket: string, open: string]
  onOpen: () => void
}

/** What helps to order at a shop. */
export function ShopActions({ shopName, labels, onOpen }: ShopActionsProps) {
  // The order has to match `labels`, which is read by index: the second label stands under the
  // gift. The icon is also the key, so none may appear twice.
  const icons: [IconName, () => unknown][] = [
    ['copy', () => copyText(shopName, '已复制店铺名')],
    ['gift', () => void pushNamedRoute('/waimaiNewPage')],
    ['store', onOpen],
  ]
  return (
    <div className="mt-3 flex">
      {icons.map(([icon, run], index) => (
        <button
          key={icon}
          type="button"
          className="flex min-w-0 flex-1 flex-col items-center gap-1 rounded-lg py-2 text-xs active:bg-fill"
          onClick={run}
        >
          <Icon name={icon} size={22} colour="var(--main)" />
          {labels[index]}
        </button>
      ))}
    </div>
  )
}
