import type { ComponentType } from 'react'
import type { RebateGoodsItem } from '#/services/RebateGoodsItem.ts'
import { selfGoodsApi } from '#/services/SelfGoodsApi.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { ContainerTransformLink } from '#/ui/ContainerTransformLink.tsx'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildSalesLabel } from '#/ui/goods/BuildSalesLabel.tsx'
import { BuildTitleText } from '#/ui/goods/BuildTitleText.tsx'
import { countText, goodsDisplayTitle } from '#/ui/goods/goodsTexts.ts'
import { goodsDetailPageFor } from '#/ui/page/goodsDetailRoute.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { useComponentData } from '../useComponentData.ts'
import { BuildProductBuyButton, type BuyButton } from './BuildProductBuyButton.tsx'
import { GoodsStrip } from './GoodsStrip.tsx'

interface ProductCardProperty {
  /** Ids of the goods to show. */
  spuIds?: string | number | (string | number)[]
  leftLabel?: string
  rightLabel1?: string
  rightLabel2?: string
  layoutType?: string
  btnBuy?: BuyButton
  style?: ComponentStyle
}

interface LayoutProps {
  goods: RebateGoodsItem[]
  button?: BuyButton
}

const layouts: Record<string, ComponentType<LayoutProps>> = {
  oneRow: ProductStrip,
  oneColBigImg: BigImages,
  oneColSmallImg: SmallImages,
}

/** Goods that the operator has picked one by one. */
export function DiyProductCard({ property }: { property: ProductCardProperty }) {
  const { spuIds, layoutType = '', btnBuy, style } = property
  const reply = useComponentData(() => selfGoodsApi.fetchSelfGoodsList(1, '', String(spuIds ?? '')))
  const goods = reply?.items
  if (!goods?.length) return null
  const Layout = layouts[layoutType] ?? ProductGrid
  return (
    <BuildDiyStyledContainer map={{ ...style, bgColorTheme: 'transparent' }}>
      <BuildProductCardHeader property={property} />
      <Layout goods={goods} button={btnBuy} />
    </BuildDiyStyledContainer>
  )
}

function BuildProductCardHeader({ property }: { property: ProductCardProperty }) {
  const { leftLabel, rightLabel1, rightLabel2 } = property
  if (!leftLabel && !rightLabel1 && !rightLabel2) return null
  return (
    <div className="flex items-baseline gap-2 pb-2">
      <h2 className="flex-1 font-semibold text-base">{leftLabel}</h2>
      <span className="font-semibold text-base text-main">{rightLabel1}</span>
      <span>{rightLabel2}</span>
    </div>
  )
}

function ProductGrid({ goods, button }: LayoutProps) {
  return (
    <div className="grid grid-cols-2 gap-2">
      {goods.map((item, index) => (
        <ContainerTransformLink
          key={index}
          to={() => goodsDetailPageFor(0, item)}
          className="rounded-lg bg-surface p-2"
        >
          <NetworkImageView address={item.img} className="aspect-square rounded-lg" />
          <div className="flex flex-col gap-1 pt-2">
            <BuildTitleText text={goodsDisplayTitle(item)} />
            <BuildPriceText price={item.endPrice} currencySign=" 券后 " />
            <SalesAndButton item={item} button={button} />
          </div>
        </ContainerTransformLink>
      ))}
    </div>
  )
}

function SmallImages({ goods, button }: LayoutProps) {
  return goods.map((item, index) => (
    <ContainerTransformLink
      key={index}
      to={() => goodsDetailPageFor(0, item)}
      className="mb-2 flex h-[120px] items-center gap-2 rounded-lg bg-surface p-2.5"
    >
      <NetworkImageView address={item.img} width={100} height={100} className="rounded-lg" />
      <div className="flex h-full min-w-0 flex-1 flex-col gap-2">
        <ProductTexts item={item} button={button} />
      </div>
    </ContainerTransformLink>
  ))
}

function BigImages({ goods, button }: LayoutProps) {
  return goods.map((item, index) => (
    <ContainerTransformLink
      key={index}
      to={() => goodsDetailPageFor(0, item)}
      className="mb-2 flex flex-col gap-1 rounded-lg bg-surface p-2"
    >
      <NetworkImageView address={item.img} height={120} className="rounded-lg" />
      <ProductTexts item={item} button={button} />
    </ContainerTransformLink>
  ))
}

function ProductTexts({ item, button }: { item: RebateGoodsItem; button?: BuyButton }) {
  return (
    <>
      <BuildTitleText text={item.title} />
      <BuildPriceText price={item.endPrice} listPrice={item.startPrice} />
      <SalesAndButton item={item} button={button} />
    </>
  )
}

function SalesAndButton({ item, button }: { item: RebateGoodsItem; button?: BuyButton }) {
  return (
    <div className="mt-auto flex items-center justify-between gap-2">
      <span className="min-w-0 truncate">
        <BuildSalesLabel value={item.sales} textOnly />
      </span>
      {button && <BuildProductBuyButton button={button} />}
    </div>
  )
}

function ProductStrip({ goods }: LayoutProps) {
  return (
    <GoodsStrip
      goods={goods}
      caption={(item) => (
        <>
          <BuildPriceText price={item.endPrice} listPrice={item.startPrice} currencySign="¥" />
          <span className="truncate text-muted text-xs">已售{countText(item.sales) || 0}</span>
        </>
      )}
    />
  )
}
