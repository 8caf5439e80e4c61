/*
 * Turns route arguments into the state of a goods page, which the view then draws.
 */
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { DetailPage } from '#/rebate/goods/DetailPage.tsx'
import { DetailPageState } from '#/rebate/goods/DetailPageState.ts'
import type { Platform } from '#/services/platforms/platform.ts'

/** Makes the goods page of a platform. */
export function goodsDetailPage(platform: Platform) {
  // Each call makes a new component type, so call it outside rendering, or React would mount the
  // page afresh.
  return function GoodsDetailPage({ args }: { args: ArgumentsOf<'/detail'> }) {
    const close = useClose()
    const state = usePageState((closed) => new DetailPageState(closed, { platform, item: args, close }))
    return <DetailPage state={state} />
  }
}
