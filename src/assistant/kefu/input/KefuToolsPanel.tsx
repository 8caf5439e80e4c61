/*
 * Offers three tiles, for a picture, goods and an order, and passes each tap to the bar that owns
 * the panel. During an upload the picture tile changes its label but still takes taps, so several
 * uploads can run at once.
 */
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'

interface KefuToolsPanelProps {
  isUploading: boolean
  onPicture: () => void
  onGoods: () => void
  onOrder: () => void
}

/** What can be sent besides words. */
export function KefuToolsPanel({ isUploading, onPicture, onGoods, onOrder }: KefuToolsPanelProps) {
  return (
    <div className="flex h-full items-start justify-evenly bg-surface px-5 py-4">
      <Tool icon="image" label={isUploading ? '上传中...' : '图片'} onTap={onPicture} />
      <Tool icon="bag" label="发送商品" onTap={onGoods} />
      <Tool icon="orderForm" label="发送订单" onTap={onOrder} />
    </div>
  )
}

/**
 * The label lies inside the button, so it takes taps as well and names the button.
 */
function Tool({ icon, label, onTap }: { icon: IconName; label: string; onTap: () => void }) {
  return (
    <button type="button" className="w-20 text-center text-[11px] active:opacity-60" onClick={onTap}>
      <span className="mx-auto mb-1.5 grid size-12.5 place-items-center rounded-xl border border-line bg-fill">
        <Icon name={icon} />
      </span>
      {label}
    </button>
  )
}
