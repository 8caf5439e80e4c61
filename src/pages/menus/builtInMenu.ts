import type { MenuEntry } from './MenuEntry.ts'

/** The menu of a page for which the operator has set none. */
export const builtInMenu: MenuEntry[] = [
  { title: '购物返利', url: '/helpFanliPage' },
  { title: '外卖返利', url: '/waimaiNewPage' },
  { title: '低价好货', url: '/listNine' },
  { title: '品牌特卖', url: '/listBrandSale' },
  { title: '捡漏清单', url: '/listPickLeak' },
  { title: '淘宝返利', url: '/listTb' },
  { title: '京东返利', url: '/listJd' },
  { title: '拼多多返利', url: '/listPdd' },
  { title: '抖音返利', url: '/listDy' },
  { title: '唯品会返利', url: '/listVipShop' },
  { title: '大额优惠券', url: '/listBigCoupon' },
  { title: '爆款验货', url: '/listInspectGoods' },
  { title: '支付宝红包', url: '/aliRed' },
  { title: '整点秒杀', url: '/listDdq' },
  { title: '小样种草', url: '/listMini' },
]
