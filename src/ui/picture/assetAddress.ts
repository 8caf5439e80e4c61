/**
 * The file behind the name of a built-in picture, as server pages name it: `assets/images/mall/tb.png`.
 * All pictures are drawn as SVG.
 */
export function assetAddress(path: string): string {
  const file = path.replace(/^\//, '').replace(/\.(png|jpe?g|webp)$/, '.svg')
  return `/${renamed[file] ?? file}`
}

/** Names that several pictures share, or that packers drop. */
const renamed: Record<string, string> = {
  'assets/images/.svg': 'assets/images/logo.svg',
  'assets/images/mall/.svg': 'assets/images/mall/mall.svg',
  'assets/images/mall/4.svg': 'assets/images/mall/tb.svg',
  'assets/images/mall/YU.svg': 'assets/images/mall/tm.svg',
  'assets/images/mall/ZF.svg': 'assets/images/mall/jd.svg',
  'assets/images/mall/D.svg': 'assets/images/mall/pdd.svg',
  'assets/images/mall/3R.svg': 'assets/images/mall/dy.svg',
  'assets/images/mall/k.svg': 'assets/images/mall/vip.svg',
  'assets/images/mall/J.svg': 'assets/images/mall/idleFish.svg',
}
