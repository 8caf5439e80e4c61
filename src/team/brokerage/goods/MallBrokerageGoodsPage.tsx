/*
 * Lists goods page by page, with the commission added to every item before the page is handed to
 * the list. The paged list calls `fetchPromotableGoods`, which loads one page of goods and passes
 * each through `withCommission`.
 */
import type { MallSpu } from '#/services/mall/MallSpu.ts'
import { productService } from '#/services/mall/ProductService.ts'
import { brokerageService } from '#/services/team/BrokerageService.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { usePagedList } from '#/ui/list/usePagedList.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { PromotableGoodsCard } from './PromotableGoodsCard.tsx'

/** The mall's goods with the commission for promoting each of them. */
export function MallBrokerageGoodsPage() {
  const goods = usePagedList(fetchPromotableGoods, { keyOf: ({ id }) => id })
  return (
    <PageFrame topBar={<BuildAppBar title="推广商品" />}>
      <RefreshList
        controller={goods}
        padding="7px 12px 0"
        emptyText="暂无推广商品"
        itemBuilder={(_, item) => <PromotableGoodsCard goods={item} />}
      />
    </PageFrame>
  )
}

async function fetchPromotableGoods(number: number) {
  const page = await productService.fetchSpuPage(number)
  // One request per item, all running at once, so the page waits for the slowest. Promise.all
  // keeps the order of the goods and would reject the whole page on one failure, which is why
  // `withCommission` catches its own.
  return { ...page, items: await Promise.all(page.items.map(withCommission)) }
}

/** If the commission can't be loaded, the goods show without it. */
async function withCommission(goods: MallSpu) {
  const commission = await brokerageService.fetchProductBrokeragePrice(goods.id).catch(() => undefined)
  // Spreading undefined adds no fields, so goods whose request failed stay as they were.
  return { ...goods, ...commission }
}
