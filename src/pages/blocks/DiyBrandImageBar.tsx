/*
 * Shows up to three brands as pages to swipe through, each with its logo, a line of text, its
 * sales and a row of goods. One pager is shared by the pages and the marks below them, which keeps
 * the two in step. The link in the title line leads to the full list of brands, and a tap on a
 * product opens its detail page.
 */
import { pushNamedRoute } from '#/navigator/stack.ts'
import { contentService, type HomeBrand } from '#/services/ContentService.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { goodsDisplayTitle, salesText } from '#/ui/goods/goodsTexts.ts'
import { pushGoodsDetailPage } from '#/ui/page/goodsDetailRoute.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { cqw } from '#/ui/style/cqw.ts'
import { PageMarks } from '#/ui/tabs/PageMarks.tsx'
import { SwipePages } from '#/ui/tabs/SwipePages.tsx'
import { useTabPager } from '#/ui/tabs/useTabPager.ts'
import { useComponentData } from '../useComponentData.ts'
import { BlockFrame } from './BlockFrame.tsx'

const mostBrands = 3
const mostGoods = 4

/** Brands on sale, a page for each, with some of their goods. */
export function DiyBrandImageBar({ property }: { property: { style?: ComponentStyle } }) {
  const brands = useComponentData(contentService.fetchTaoHomeBrand)
  const pager = useTabPager(0)
  // Null removes the block, while undefined means that the brands are still on their way: the
  // frame then stands with no pages and three marks. The test comes after both hooks, which must
  // run on every render.
  if (brands === null) return null
  const pages = brands
    ?.slice(0, mostBrands)
    .map((brand, index) => <BuildBrandPage key={index} brand={brand} />)
  return (
    <BlockFrame
      style={property.style}
      title="品牌特卖"
      aside={
        <>
          <span>今日上新</span>
          <button
            type="button"
            className="finger-sized ml-auto text-main"
            onClick={() => pushNamedRoute('/listBrandSale')}
          >
            更多 &gt;
          </button>
        </>
      }
    >
      <SwipePages pager={pager} height={`calc((${cqw(100)} - 64px) / 3 + 104px)`} pages={pages ?? []} />
      <PageMarks count={pages?.length ?? mostBrands} selected={pager.selected} className="py-0.5" />
    </BlockFrame>
  )
}

/**
 * Takes at most four goods of a brand; a brand without a list still shows its heading line.
 */
function BuildBrandPage({ brand }: { brand: HomeBrand }) {
  const sales = salesText(brand.sales, (count) => `已售${count}件`)
  return (
    <section className="bg-surface">
      <div className="flex items-center gap-2 pb-2 text-muted">
        <NetworkImageView address={brand.brandLogo} width={40} height={40} className="rounded-lg" />
        <span className="min-w-0 flex-1 truncate">{brand.brandFeatures}</span>
        {sales && <span className="text-xs">{sales}</span>}
      </div>
      <div className="flex gap-2 overflow-x-auto">
        {brand.goodsList?.slice(0, mostGoods).map((goods, index) => (
          <BuildBrandGoodsCell key={index} goods={goods} />
        ))}
      </div>
    </section>
  )
}

/**
 * Three cells fit in view and a fourth has to be scrolled to: in a container 364px wide a cell is
 * (364 - 64) / 3 = 100px. The height of the pages above starts from the same formula, so change
 * both together. The size suffix is added just to a picture that exists.
 */
function BuildBrandGoodsCell({ goods }: { goods: RebateGoodsItem }) {
  const sales = salesText(goods.sales)
  return (
    <button
      type="button"
      className="w-[calc((100cqw-64px)/3)] shrink-0 self-start text-left active:opacity-60"
      onClick={() => pushGoodsDetailPage(goods)}
    >
      <NetworkImageView
        address={goods.img && `${goods.img}_300x300`}
        alt={goodsDisplayTitle(goods)}
        className="mb-1 aspect-square rounded-xl"
      />
      <BuildPriceText price={goods.endPrice} currencySign="¥" signSize={16} short />
      {sales && <span className="text-muted text-xs">{sales}</span>}
    </button>
  )
}
