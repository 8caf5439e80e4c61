import type { RouteArguments } from '#/navigator/Entry.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { appGlobals } from '#/store/appGlobals.ts'

/** A page to open: `<ContainerTransformLink to={() => goodsDetailPageFor(0, item)}>`. */
interface Destination {
  name: string
  args: RouteArguments
}

interface GoodsMap {
  platform?: unknown
  /** The platform, where `platform` is missing. */
  category?: unknown
  id?: unknown
  goodsId?: unknown
}

/** Goods of any other platform open as those of Taobao do. */
const routes = new Map<unknown, string>([
  ['jd', '/detailJD'],
  ['pdd', '/detailPDD'],
  ['dy', '/detailDY'],
  ['vip', '/detailVIP'],
  ['idleFish', '/detailIf'],
])

/**
 * The detail page of goods: the server's own layout with the number `detailId`, else the layout that it
 * has for all goods, else the fixed page of the platform.
 */
export function goodsDetailPageFor(detailId: number, item: GoodsMap): Destination {
  const platform = item.platform ?? item.category ?? 'tb'
  const args = { ...item, platform }
  if (detailId >= 1) return { name: '/templateGoodsPage', args: { ...args, detailId } }
  if (Object.keys(appGlobals.detailPage).length > 0) return { name: '/templateGoodsPage', args }
  if (platform === 'mall') return { name: '/mallGoodsDetailPage', args: { id: item.id } }
  return { name: routes.get(platform) ?? '/detail', args }
}

export function pushGoodsDetailPage(item: GoodsMap) {
  const { name, args } = goodsDetailPageFor(0, item)
  void pushNamedRoute(name, args)
}

const platformOfType: Record<number, string> = { 2: 'jd', 3: 'pdd', 4: 'dy', 5: 'vip' }

/** The same for goods that name their platform by a number, as those found in copied text do. */
export function detailRouteForPlatType(platType: number | undefined, goods: RouteArguments): Destination {
  const platform = platformOfType[platType ?? 1]
  const args = platform === 'vip' ? { ...goods, category: 'vip' } : { ...goods }
  return { name: routes.get(platform) ?? '/detail', args }
}
