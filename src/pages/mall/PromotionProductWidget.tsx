/*
 * Builds three blocks of the mall, one for each kind of promotion, from a single factory. A block
 * joins its activity ids, loads the goods through the entry of its kind in promotions and shows
 * each as one large button with a picture and a PromotionInfo. The layout table supplies the class
 * names for container, card, picture and placeholder, so the forms differ in data and not in
 * markup.
 */
import { table } from '#/lib/table.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
import { EmptyCards } from '../EmptyCards.tsx'
import { useComponentData } from '../useComponentData.ts'
import { cardCorners, type MallCardProperty } from './mallCards.ts'
import { PromotionInfo } from './PromotionInfo.tsx'
import { type PromotedGoods, type PromotionKind, promotions } from './promotions.ts'

interface PromotionProperty extends MallCardProperty {
  activityIds?: (string | number)[]
  /** "oneColBigImg", "twoCol", or anything else for rows with a small picture. */
  layoutType?: string
  btnBuy?: { text?: string }
  style?: ComponentStyle
}

/**
 * The factory runs here, while the module loads, before layouts and rows below have their values.
 * That works because only the returned component reads them, at render time. Calling it once per
 * kind also keeps each component's identity stable, so React does not remount it.
 */
export const PromotionSeckill = promotionBlock('seckill')
export const PromotionCombination = promotionBlock('combination')
export const PromotionPoint = promotionBlock('point')

interface CardLayout {
  /** How the cards lie. */
  block: string
  card: string
  picture: string
  /** About the height of a card. */
  room: string
}

/**
 * Partial makes a lookup with an unknown name possibly undefined, which forces the fallback to
 * rows.
 */
const layouts: Partial<Record<string, CardLayout>> = table({
  twoCol: { block: 'grid-cols-2', card: 'flex-col', picture: 'aspect-square w-full', room: 'h-78' },
  oneColBigImg: { block: '', card: 'flex-col', picture: 'h-45 w-full', room: 'h-78' },
})
const rows = { block: '', card: 'items-center p-2.5 pr-0', picture: 'size-30 rounded-lg', room: 'h-36' }

/** Makes the block of one kind of promotion. */
function promotionBlock(kind: PromotionKind) {
  return function PromotionProductWidget({ property }: { property: PromotionProperty }) {
    // A missing layoutType means the big picture, whereas an unknown name ends up as rows.
    const { activityIds = [], layoutType = 'oneColBigImg', space, style } = property
    const ids = activityIds.join()
    const goods = useComponentData(async () => (ids ? promotions[kind].load(ids) : []))
    // This return must stay below the hook, or the number of hooks would change between renders.
    if (!ids || goods === null) return null
    const { block, card, picture, room } = layouts[layoutType] ?? rows
    // The route takes the id of the goods as id, so spuId is renamed; activityId and type carry
    // the promotion along with it.
    const open = ({ spuId: id, activityId, name, picUrl }: PromotedGoods) =>
      pushNamedRoute('/mallGoodsDetailPage', { id, activityId, type: kind, name, picUrl })
    // Keys are activity ids, because the same goods may be in several activities. The operator's
    // button text wins, and the kind's own label fills in when it is missing.
    return (
      <BuildDiyStyledContainer map={{ ...style, bgColorTheme: 'transparent' }}>
        <div className={`grid ${block}`} style={{ gap: toDoubleOr(space, 8) }}>
          {!goods && <EmptyCards ids={activityIds} className={room} style={cardCorners(property)} />}
          {goods?.map((item) => (
            <button
              key={item.activityId}
              type="button"
              className={`flex min-w-0 overflow-hidden bg-surface text-left active:brightness-97 ${card}`}
              style={cardCorners(property)}
              onClick={() => open(item)}
            >
              <NetworkImageView address={item.picUrl} className={`shrink-0 ${picture}`} />
              <PromotionInfo
                goods={item}
                fields={property.fields}
                buyLabel={property.btnBuy?.text ?? promotions[kind].buyLabel}
              />
            </button>
          ))}
        </div>
      </BuildDiyStyledContainer>
    )
  }
}
