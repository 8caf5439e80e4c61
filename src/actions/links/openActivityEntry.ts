import { ensureLoggedIn, pushRouteRequiringLogin } from '#/actions/login/loginGate.ts'
import { table } from '#/lib/table.ts'
import type { RouteName } from '#/navigator/routes.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { miniListTile, type TileEntry, tileTypes } from '#/services/ContentService.ts'
import { appGlobals } from '#/store/appGlobals.ts'

/** Pages of the goods service, by the number that stands as the entry's link. */
const templates: Record<string, string> = table({
  6: 'lowprice',
  7: 'juhuasuan',
  9: 'hot_sale',
  12: 'fangyi',
  16: 'pdd_hotitem',
  18: 'new_maochao',
  31: 'signin',
  34: 'rt_xb',
  35: 'gather_new',
  38: 'tb_subsidies',
  51: 'activity125',
  66: 'tb_live',
  75: 'dy_special',
  76: 'activity_fresh',
})

/** Some entries are known by their title. */
const routesByTitle: Record<string, RouteName> = table({
  淘宝看视频领红包: '/taoRedPage',
  捡漏清单: '/listPickLeak',
})

/** Opens a banner or tile of the operator: the first rule that fits decides, and none opens nothing. */
export function openActivityEntry(entry: TileEntry) {
  const { title = '', link_type, id } = entry
  const args = { ...entry }
  const route = routesByTitle[title]
  if (route) void pushNamedRoute(route, args)
  else if (title === '加盟') void pushRouteRequiringLogin('/openShop', { index: 0 })
  else if (link_type === tileTypes.channel) void pushNamedRoute('/kuCustomPage', args)
  else if (link_type === tileTypes.activity) void ensureLoggedIn(() => openActivity(entry))
  else if (id === miniListTile) void pushNamedRoute('/listMini')
  else if (link_type === tileTypes.webPage)
    void pushNamedRoute('/webview', { url: templateUrl(entry.link), title })
}

async function openActivity(entry: TileEntry) {
  const { convertAndOpenActivityLink } = await import('./convertAndOpenActivityLink.ts')
  await convertAndOpenActivityLink(entry)
}

function templateUrl(link = '') {
  const { kuUrl, kuCid } = appGlobals.config
  return `${kuUrl}&tmp=${templates[link] ?? 'gather_new'}&code=${kuCid}&sp=#/sp`
}
