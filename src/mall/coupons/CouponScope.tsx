/*
 * Shows what a coupon applies to, choosing the view by `productScope`: a plain text for
 * everything, a list of given goods, or tabs of categories with the goods of each. Both lists go
 * through `ScopeGoods`, which knows nothing of the scope and gets its goods from the `fetchPage`
 * passed in.
 */
import { useState } from 'react'
import { pushNamedRoute } from '#/navigator/stack.ts'
import type { ListPage } from '#/net/PagedListController.ts'
import type { Coupon } from '#/services/mall/CouponService.ts'
import type { MallSpu } from '#/services/mall/MallSpu.ts'
import { productCategoryService } from '#/services/mall/ProductCategoryService.ts'
import { productService } from '#/services/mall/ProductService.ts'
import { productScopes } from '#/services/mall/productScopes.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { EndLine } from '#/ui/list/EndLine.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { usePagedList } from '#/ui/list/usePagedList.ts'
import { ChipTabs } from '#/ui/tabs/ChipTabs.tsx'
import { GoodsRow } from '../GoodsRow.tsx'

/** What a coupon can be spent on. */
export function CouponScope({ coupon }: { coupon: Coupon }) {
  const { productScope, productScopeValues } = coupon
  // An empty list of values gives "", and then the title stands alone and no goods or categories
  // are requested.
  const ids = productScopeValues.join()
  if (productScope === productScopes.all)
    return <p className="py-20 text-center text-base text-muted">全场通用</p>
  if (productScope === productScopes.goods) {
    // The given goods come in a single reply, so `fetchPage` ignores the page number.
    return (
      <>
        <ScopeTitle text="指定商品可用" />
        {ids && <ScopeGoods fetchPage={async () => ({ items: await productService.fetchSpusByIds(ids) })} />}
      </>
    )
  }
  // A scope that is none of the three yields `false`, for which React renders nothing.
  return (
    productScope === productScopes.categories && (
      <>
        <ScopeTitle text="指定分类可用" />
        {ids && <ScopeCategories ids={ids} />}
      </>
    )
  )
}

function ScopeTitle({ text }: { text: string }) {
  return <h2 className="px-3 pb-2 font-semibold text-base">{text}</h2>
}

function ScopeCategories({ ids }: { ids: string }) {
  const categories = useLoadedValue(() => productCategoryService.fetchCategoriesByIds(ids))
  // This is the position in the loaded categories, not an id.
  const [selected, select] = useState(0)
  return (
    <DataListView
      controller={categories}
      contentBuilder={(found) => {
        // Undefined if no category was found, since `found[0]` doesn't exist then.
        const categoryId = found[selected]?.id
        // The `key` makes React mount a new ScopeGoods for each category. Without it the component
        // would be kept on a switch, along with the list state of the category before.
        return (
          <>
            <ChipTabs labels={found.map(({ name }) => name)} selected={selected} onSelect={select} />
            <ScopeGoods
              key={categoryId}
              fetchPage={(page) => productService.fetchSpuPage(page, { pageSize: 8, categoryId })}
            />
          </>
        )
      }}
    />
  )
}

/**
 * The caller decides where pages come from; page numbers are passed through to it.
 */
function ScopeGoods({ fetchPage }: { fetchPage: (page: number) => Promise<ListPage<MallSpu>> }) {
  // The name and picture travel with the id to the detail page.
  return (
    <RefreshList
      controller={usePagedList(fetchPage)}
      padding="0 12px"
      emptyText="暂无商品"
      endView={<EndLine text="没有更多了" />}
      itemBuilder={(_, { id, name, picUrl, price }) => (
        <button
          type="button"
          className="mb-2.5 flex w-full items-center gap-2.5 rounded-[10px] bg-surface p-3 text-left active:opacity-60"
          onClick={() => pushNamedRoute('/mallGoodsDetailPage', { id, name, picUrl })}
        >
          <GoodsRow name={name} picUrl={picUrl} price={price} />
        </button>
      )}
    />
  )
}
