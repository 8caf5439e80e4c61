/*
 * Shows the picture of an order with a small shop mark in its corner. `pictureOf` chooses the
 * address, either the order's own image or a bundled drawing. The picture links to the goods only
 * if the order is the user's own, has a `goodsId` and does not use a bundled drawing.
 */
import type { RebateOrder } from '#/services/account/RebateOrderApi.ts'
import { ContainerTransformLink } from '#/ui/ContainerTransformLink.tsx'
import { goodsDetailPageFor } from '#/ui/page/goodsDetailRoute.ts'
import { assetUrl } from '#/ui/picture/assets.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'

/** What was bought, with the mark of its shop. The goods open with a tap; those of others are blurred. */
export function OrderPicture({ order, isOwn }: { order: RebateOrder; isOwn: boolean }) {
  const { platform, orderType, goodsId, title } = order
  const address = pictureOf(order)
  // For the orders of others the title is left out of `alt` as well, since it would tell what the
  // blur hides. The enlargement pushes the soft edges of the blur outside the box, which clips
  // them.
  const picture = (
    <NetworkImageView
      address={address}
      alt={isOwn ? title : ''}
      height="100%"
      className={isOwn ? '' : 'scale-110 blur-[7px]'}
    />
  )
  // Orders of type 天猫 have a mark of their own; the others go by platform.
  const mark = assetUrl(`assets/images/mall/${orderType === '天猫' ? 'tm' : platform}`)
  return (
    <div className="relative size-18 overflow-hidden rounded-lg @min-[300px]:row-span-2 @min-[300px]:size-31">
      {isOwn && goodsId && !address.startsWith('assets') ? (
        <ContainerTransformLink className="h-full" to={() => goodsDetailPageFor(0, order)}>
          {picture}
        </ContainerTransformLink>
      ) : (
        picture
      )}
      {mark && <img src={mark} alt="" className="absolute top-0 left-0 size-4" />}
    </div>
  )
}

/** Meituan shows no pictures of its own. */
function pictureOf({ platform, orderType, img }: RebateOrder) {
  // Comes first, so an `img` on such an order is ignored. The `assets` prefix also keeps the
  // picture from becoming a link.
  if (platform === 'mt') return `assets/images/order/${orderType === '外卖' ? 'mt-takeaway' : 'mt'}.svg`
  // An empty `img` counts as missing: `jd` then gives `assets/images/order/jd.svg`, while a
  // platform without a drawing gives an empty address.
  return img || (['jd', 'bwc'].includes(platform) ? `assets/images/order/${platform}.svg` : '')
}
