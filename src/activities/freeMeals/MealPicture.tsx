import { assetUrl } from '#/ui/picture/assets.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'

/** The picture of a shop; a bowl where there is none or it fails to load. */
export function MealPicture({ address, size = 80 }: { address: string; size?: number }) {
  return (
    <span
      className="relative block shrink-0 overflow-hidden rounded-lg"
      style={{ width: size, height: size }}
    >
      <img src={assetUrl('assets/images/order/bwc')} alt="" className="size-full" />
      {address && (
        <NetworkImageView
          address={address}
          height="100%"
          className="absolute inset-0 data-[state=failed]:invisible"
        />
      )}
    </span>
  )
}
