/*
 * Shows the picture of the goods as a button, with a strip along its lower edge that says why they
 * can't be bought, if the caller wants it and there is a reason.
 */
import type { CartLine } from '#/services/mall/CartService.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'

interface CartPictureProps {
  spu: CartLine['spu']
  /** Whether it says why the goods can't be bought. */
  showsState: boolean
  onTap: () => void
}

export function CartPicture({ spu, showsState, onTap }: CartPictureProps) {
  const { picUrl, status, stock } = spu
  // The status is looked at first, so goods that are off sale and out of stock get only the first
  // text.
  const state = status !== 1 ? '该商品已下架' : stock < 1 ? '该商品无库存' : ''
  return (
    <button
      type="button"
      aria-label="查看商品"
      className="relative size-20 shrink-0 overflow-hidden rounded-lg active:opacity-60"
      onClick={onTap}
    >
      <NetworkImageView address={picUrl} width={80} height={80} />
      {showsState && state && (
        <span className="absolute inset-x-0 bottom-0 bg-black/55 py-0.5 text-center text-[min(11px,12px/var(--letter-scale,1))] text-white">
          {state}
        </span>
      )}
    </button>
  )
}
