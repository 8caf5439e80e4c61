import { type ReactNode, useRef } from 'react'
import type { RebateGoodsItem } from '#/services/RebateGoodsItem.ts'
import { ContainerTransformLink } from '#/ui/ContainerTransformLink.tsx'
import { goodsDetailPageFor } from '#/ui/page/goodsDetailRoute.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { ScrollProgressIndicator } from '#/ui/ScrollProgressIndicator.tsx'

interface GoodsStripProps<Goods> {
  goods: Goods[]
  /** Added to the address of a picture to have it smaller. */
  pictureSize?: string
  /** What stands below the picture. */
  caption: (item: Goods) => ReactNode
}

/** Goods side by side in one row, with a mark of how far it has been scrolled. */
export function GoodsStrip<Goods extends RebateGoodsItem>(props: GoodsStripProps<Goods>) {
  const scroller = useRef<HTMLDivElement>(null)
  return (
    <>
      <div ref={scroller} className="flex gap-2 overflow-x-auto overscroll-x-contain pb-2">
        {props.goods.map((item, index) => (
          <ContainerTransformLink
            key={index}
            to={() => goodsDetailPageFor(0, item)}
            className="w-[115px] shrink-0 overflow-hidden rounded-lg bg-raised"
          >
            <NetworkImageView
              address={item.img && `${item.img}${props.pictureSize ?? ''}`}
              className="aspect-square rounded-lg"
            />
            <div className="flex flex-col gap-1 px-1.5 pt-1.5 pb-2">{props.caption(item)}</div>
          </ContainerTransformLink>
        ))}
      </div>
      <ScrollProgressIndicator scroller={scroller} />
    </>
  )
}
