/*
 * Loads the goods with the operator's ids and lays them out as a sideways scrolling row or a grid
 * of two or three columns. The container sets the size of the cards through child selectors, so
 * ProductCard only fills the box it is given. Corners and visible facts come from mallCards, and
 * tapping a card opens the page of its goods.
 */
import type { CSSProperties } from 'react'
import { yuanText } from '#/lib/money.ts'
import type { MallSpu } from '#/services/mall/MallSpu.ts'
import { productService } from '#/services/mall/ProductService.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { ContainerTransformLink } from '#/ui/ContainerTransformLink.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
import { EmptyCards } from '../EmptyCards.tsx'
import { useComponentData } from '../useComponentData.ts'
import { cardCorners, type MallCardProperty, shownFields } from './mallCards.ts'

interface ProductListProperty extends MallCardProperty {
  /** Ids of the goods to show. */
  spuIds?: (string | number)[]
  /** "horizSwiper", "threeCol", or anything else for two columns. */
  layoutType?: string
  style?: ComponentStyle
}

/** Goods of the mall that the operator has picked one by one. */
export function DiyProductList({ property }: { property: ProductListProperty }) {
  const { spuIds = [], layoutType, style } = property
  const space = toDoubleOr(property.space, 8)
  const ids = spuIds.join()
  // The join of no ids is "", and then the loader resolves to an empty list without a request.
  const goods = useComponentData(async () => (ids ? productService.fetchSpusByIds(ids) : []))
  if (!ids || goods === null) return null
  // Placeholders stand in only while goods is undefined. A loaded but empty list is not nullish,
  // so it leaves the container without cards.
  const cards = goods?.map((spu) => <ProductCard key={spu.id} spu={spu} property={property} />) ?? (
    <EmptyCards ids={spuIds} style={cardCorners(property)} />
  )
  // The grid hands the ratio of width to height to its children as a CSS variable: at 0.75 a card
  // 120 wide is 160 high. The cast is there because CSSProperties does not know custom properties.
  return (
    <BuildDiyStyledContainer map={{ ...style, bgColorTheme: 'transparent' }}>
      {layoutType === 'horizSwiper' ? (
        <div
          className="flex h-45 overflow-x-auto overscroll-x-contain *:w-30 *:shrink-0"
          style={{ gap: space }}
        >
          {cards}
        </div>
      ) : (
        <div
          className={`grid *:aspect-(--ratio) ${layoutType === 'threeCol' ? 'grid-cols-3' : 'grid-cols-2'}`}
          style={{ gap: space, '--ratio': layoutType === 'threeCol' ? 0.75 : 0.65 } as CSSProperties}
        >
          {cards}
        </div>
      )}
    </BuildDiyStyledContainer>
  )
}

function ProductCard({ spu, property }: { spu: MallSpu; property: MallCardProperty }) {
  const { id, name, picUrl, price } = spu
  const shows = shownFields(property.fields)
  // The box has a fixed height, so the picture takes what the text leaves and shrinks when name
  // and price are shown. Its alt text is empty when the name is printed below, which keeps a
  // screen reader from saying it twice.
  return (
    <ContainerTransformLink
      to={() => ({ name: '/mallGoodsDetailPage', args: { id, name, picUrl } })}
      className="flex min-w-0 flex-col overflow-hidden bg-surface"
      style={cardCorners(property)}
    >
      <NetworkImageView address={picUrl} alt={shows.name ? '' : name} className="min-h-0 w-full flex-1" />
      <div className="p-1.5">
        {shows.name && <p className="line-clamp-2 text-xs wrap-anywhere">{name}</p>}
        {shows.price && <p className="mt-0.5 font-semibold text-main">{yuanText(price)}</p>}
      </div>
    </ContainerTransformLink>
  )
}
