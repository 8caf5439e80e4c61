/**
 * Every drawing under `public/assets`, with the other names under which pages and the server ask for it. Those
 * under `svg/local` are found by the names of categories.
 */
export const drawings: Record<string, string[]> = {
  'images/cash/rmb': [],
  'images/cash/sm': [],
  'images/cash/sqsb': [],
  'images/cash/txwxz': [],
  'images/cash/txxz': [],
  'images/help/open-app': [],
  'images/help/u': [],
  'images/logo': [],
  'images/lv/badge': [],
  'images/lv/mark': [],
  'images/mall/Ff': [],
  'images/mall/bwc': [],
  'images/mall/Q': [],
  'images/mall/c': [],
  'images/mall/didi': [],
  'images/mall/dy': ['images/mall/3R', 'images/new/dialog_ic_douyin'],
  'images/mall/ele': [],
  'images/mall/f': [],
  'images/mall/idleFish': ['images/mall/J', 'images/new/dialog_ic_if'],
  'images/mall/jd': ['images/mall/ZF', 'images/mall/jdzy', 'images/new/dialog_ic_jd'],
  'images/mall/mall': [],
  'images/mall/mt': [],
  'images/mall/pdd': ['images/mall/D', 'images/new/dialog_ic_pdd'],
  'images/mall/tb': ['images/mall/4', 'images/new/dialog_ic_tb'],
  'images/mall/tm': ['images/mall/YU'],
  'images/mall/vip': ['images/mall/k', 'images/new/dialog_ic_vipshop'],
  'images/mall/z': [],
  'images/new/H': [],
  'images/new/P': [],
  'images/new/claim': [],
  'images/order/bwc': [],
  'images/order/jd': [],
  'images/order/mt': [],
  'images/order/mt-takeaway': [],
  'images/order/question': [],
  'images/order/retrieval': [],
  'images/promotion/ali-red-button': [],
  'images/promotion/ali-red-title': [],
  'images/promotion/inspect-goods': [],
  'images/promotion/meituan': [],
  'images/promotion/mini-list': [],
  'images/promotion/pick-leak': [],
  'images/promotion/shop-logo': [],
  'images/promotion/tao-red-button': [],
  'images/promotion/tao-red-panel': [],
  'images/promotion/tao-red-title': [],
  'images/promotion/zero-buy': [],
  'images/share/alipay': ['svg/alipay'],
  'images/share/i': [],
  'images/share/ms': [],
  'images/share/qq': [],
  'images/share/timeline': [],
  'images/share/weibo': [],
  'images/share/wx': ['svg/wechat'],
  'images/start': ['images/etN'],
  'svg/6': [],
  'svg/T': [],
  'svg/W': [],
  'svg/YO': [],
  'svg/aboutus/update': [],
  'svg/arrow': [],
  'svg/back': [],
  'svg/earn': [],
  'svg/exchange': [],
  'svg/i': [],
  'svg/local': [],
  'svg/o': [],
}

/**
 * These keep their own ending, while the rows of `drawings` get `.svg` added. A new animation
 * needs its full file name here.
 */
const animations = ['images/lottie/Ai.json', 'images/lottie/Phoenix Dancing.json']

/**
 * Turns the table round for the lookup: the drawing's own name and its aliases all lead to one
 * file, so `images/mall/4` and `images/mall/tb` both give `images/mall/tb.svg`. A name may stand
 * in the table only once, because a later entry in a Map replaces an earlier one without a word.
 * It is built once, when the module loads; rows added to `drawings` after that are not found.
 */
const fileOfName = new Map([
  ...Object.entries(drawings).flatMap(([file, aliases]) =>
    [file, ...aliases].map((name) => [name, `${file}.svg`] as const),
  ),
  ...animations.map((file) => [file, file] as const),
])

/** The address of a file such as `assets/images/mall/4.png`; nothing for one that was never drawn. */
export function assetUrl(path: string): string | undefined {
  // The lazy `.+?` leaves a picture's ending to the optional group; a greedy one would swallow it,
  // and `images/mall/4.png` would have no entry. `.json` is not among the endings, so it stays
  // part of the name, as the animations need. A name without an ending works too:
  // `assets/svg/back` gives `svg/back`.
  const name = path.match(/^assets\/(.+?)(\.(png|jpg|webp|svg))?$/)?.[1] ?? ''
  // An address that doesn't begin with `assets/` has not matched above and finds no entry either.
  const file = fileOfName.get(name)
  // The base is joined without a slash between, so it has to end in one. An unknown name stays
  // undefined, which lets callers choose their own fallback with `??`.
  return file && `${import.meta.env.BASE_URL}assets/${file}`
}
