/*
 * Draws one product as a link to its detail page, either as a tile with the picture on top or as a
 * row with the picture at the side. The caller chooses the layout and supplies the price, so
 * nothing is worked out or stored here. Name and picture travel to the detail page together with
 * the id.
 */
import { type Fen, yuanText } from '#/lib/money.ts'
import { formatTenThousands } from '#/lib/numbers.ts'
import type { MallSpu } from '#/services/mall/MallSpu.ts'
import { ContainerTransformLink } from '#/ui/ContainerTransformLink.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'

/**
 * The price is separate from spu because it can differ from spu.price: the goods list takes it
 * from PromotionPrices, whose promotions load after the goods.
 */
interface MallGoodsCardProps {
  spu: MallSpu
  /** With promotions. */
  price: Fen
  /** The picture stands on top; else it stands beside the text. */
  isInColumns: boolean
  /** The activity whose list shows the goods. */
  activityId?: number
}

/** Goods in a list of the mall's goods. */
export function MallGoodsCard({ spu, price, isInColumns, activityId }: MallGoodsCardProps) {
  // marketPrice is struck through only when it is higher than the price: 900 appears beside 700,
  // but not beside 900. A marketPrice of 0 is left out by the same check. An empty introduction
  // takes up no line.
  const { id, name, introduction, picUrl, marketPrice, salesCount } = spu
  return (
    <ContainerTransformLink
      to={() => ({ name: '/mallGoodsDetailPage', args: { id, activityId, name, picUrl } })}
      className={`mb-2.5 overflow-hidden rounded-[10px] bg-surface ${isInColumns ? '' : 'flex'}`}
    >
      <NetworkImageView
        address={picUrl}
        className={isInColumns ? 'aspect-square' : 'size-35 shrink-0 self-center'}
      />
      <div className="flex min-w-0 flex-1 flex-col p-2">
        <p className="line-clamp-2 font-medium wrap-anywhere">{name}</p>
        {introduction && <p className="mt-0.5 truncate text-muted text-xs">{introduction}</p>}
        <p className="mt-auto flex flex-wrap items-baseline gap-x-1 pt-1.5">
          <strong className="text-base text-main">{yuanText(price)}</strong>
          {marketPrice > price && <s className="text-muted text-xs">{yuanText(marketPrice)}</s>}
          <span className={`text-[11px] text-muted ${isInColumns ? 'w-full' : 'ml-auto'}`}>
            已售{formatTenThousands(salesCount)}
          </span>
        </p>
      </div>
    </ContainerTransformLink>
  )
}
