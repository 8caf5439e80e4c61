import { useState } from 'react'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { DetailPage } from '#/rebate/goods/DetailPage.tsx'
import { DetailPageState } from '#/rebate/goods/DetailPageState.ts'
import type { Platform } from '#/services/platforms/platform.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { TemplateGoodsPage } from './TemplateGoodsPage.tsx'

/** Makes the goods page of a platform. The operator may have laid out one for all goods, or for those of a list. */
export function goodsDetailPage(platform: Platform) {
  return function GoodsDetailPage({ args }: { args: ArgumentsOf<'/detail'> }) {
    const { detailId = 0 } = args
    // A layout that comes later is for the next goods.
    const [detailPage] = useState(() => appGlobals.detailPage)
    const hasLayout = detailId > 0 || Object.keys(detailPage).length > 0
    const close = useClose()
    const goods = usePageState(
      (closed) => new DetailPageState(closed, { platform, item: args, hasLayout, close }),
    )
    if (!hasLayout) return <DetailPage state={goods} />
    return (
      <TemplateGoodsPage
        goods={goods}
        detailId={detailId}
        pageProperty={detailId > 0 ? undefined : detailPage}
      />
    )
  }
}
