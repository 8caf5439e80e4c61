import type { RouteArguments } from '#/navigator/Entry.ts'
import type { RouteName } from '#/navigator/routes.ts'
import { pushAnyRoute } from '#/navigator/stack.ts'
import { isPlatform, type Platform } from '#/services/platforms/platform.ts'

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
  title?: unknown
  img?: unknown
}

const routes: Record<Platform, RouteName> = {
  tb: '/detail',
  jd: '/detailJD',
  pdd: '/detailPDD',
  dy: '/detailDY',
  vip: '/detailVIP',
  idleFish: '/detailIf',
}

/** Goods of any other platform open as those of Taobao do. */
const routeFor = (platform: unknown) => routes[isPlatform(platform) ? platform : 'tb']

/** The detail page of goods. `detailId` names the server's layout for it; 0 is the usual one. */
export function goodsDetailPageFor(detailId: number, item: GoodsMap): Destination {
  const platform = item.platform ?? item.category ?? 'tb'
  if (platform === 'mall') {
    const { id, title: name, img: picUrl } = item
    return { name: '/mallGoodsDetailPage', args: { id, name, picUrl } }
  }
  const layout = detailId >= 1 ? { detailId } : {}
  return { name: routeFor(platform), args: { ...item, platform, ...layout } }
}

export function pushGoodsDetailPage(item: GoodsMap) {
  const { name, args } = goodsDetailPageFor(0, item)
  void pushAnyRoute(name, args)
}

/** Goods that were found in copied text name their platform by a number. */
export const platformOfType: Record<number, Platform | undefined> = {
  1: 'tb',
  2: 'jd',
  3: 'pdd',
  4: 'dy',
  5: 'vip',
}

/** Goods of an unknown platform look and open as those of Taobao do. */
export function platKeyForPlatType(platType = 0): Platform {
  return platformOfType[platType] ?? 'tb'
}

/** The detail page of goods that were found in copied text. */
export function detailRouteForPlatType(platType: number | undefined, goods: RouteArguments): Destination {
  const plat = platKeyForPlatType(platType)
  const args = { ...goods, plat }
  return { name: routes[plat], args: plat === 'vip' ? { ...args, category: plat } : args }
}
