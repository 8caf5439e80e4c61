import { useState } from 'react'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { contentService, type HomeBrand } from '#/services/ContentService.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { countText } from '#/ui/goods/goodsTexts.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { pushGoodsDetailPage } from '#/ui/page/goodsDetailRoute.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { PageMarks } from '../PageMarks.tsx'
import { useComponentData } from '../useComponentData.ts'

const mostBrands = 3
const mostGoods = 4

/** Brands on sale, a page for each, with some of their goods. */
export function DiyBrandImageBar({ property }: { property: { style?: ComponentStyle } }) {
  const brands = useComponentData(contentService.fetchTaoHomeBrand)?.slice(0, mostBrands)
  const [shown, setShown] = useState(0)
  if (!brands?.length) return null
  return (
    <BuildDiyStyledContainer map={property.style}>
      <div className="flex items-baseline gap-2 pb-2">
        <h2 className="font-semibold text-[15px]">品牌特卖</h2>
        <span className="flex-1 text-muted text-xs">今日上新</span>
        <button
          type="button"
          className="finger-sized flex items-center text-main text-xs"
          onClick={() => pushNamedRoute('/listBrandSale')}
        >
          更多
          <Icon name="chevronRight" size={14} />
        </button>
      </div>
      <div
        className="flex snap-x snap-mandatory overflow-x-auto overscroll-x-contain"
        onScroll={({ currentTarget: pager }) => setShown(Math.round(pager.scrollLeft / pager.clientWidth))}
      >
        {brands.map((brand, index) => (
          <BuildBrandPage key={index} brand={brand} />
        ))}
      </div>
      {brands.length > 1 && <PageMarks count={brands.length} selected={shown} className="pt-2" />}
    </BuildDiyStyledContainer>
  )
}

function BuildBrandPage({ brand }: { brand: HomeBrand }) {
  return (
    <section className="w-full shrink-0 snap-start">
      <div className="flex items-center gap-2 pb-2">
        <NetworkImageView address={brand.brandLogo} width={40} height={40} className="rounded-lg" />
        <span className="min-w-0 flex-1 truncate text-muted">{brand.brandFeatures}</span>
        <Sold count={brand.sales} />
      </div>
      <div className="grid grid-cols-4 gap-2">
        {brand.goodsList?.slice(0, mostGoods).map((goods, index) => (
          <button
            key={index}
            type="button"
            className="min-w-0 text-left"
            onClick={() => pushGoodsDetailPage(goods)}
          >
            <NetworkImageView
              address={goods.img && `${goods.img}_300x300`}
              className="aspect-square rounded-xl"
            />
            <BuildPriceText price={goods.endPrice} currencySign="¥" priceSize={15} className="mt-1" />
            <Sold count={goods.sales} />
          </button>
        ))}
      </div>
    </section>
  )
}

function Sold({ count }: { count: number | string | undefined }) {
  const text = countText(count)
  return text && <span className="block truncate text-muted text-xs">已售{text}件</span>
}
