import { table } from '#/lib/table.ts'
import { assetUrl } from '#/ui/picture/assets.ts'

const files: Record<string, string> = table({
  tb: 'tb',
  tm: 'tm',
  jd: 'jd',
  jdzy: 'jd',
  pdd: 'pdd',
  dy: 'dy',
  vip: 'vip',
  mt: 'mt',
  local: 'mall',
  mall: 'mall',
})

/** The address of a platform's logo, or "" for one that has none. Shop type 1 of Taobao is Tmall. */
export function platformLogoAsset(platform: string | undefined, shopType?: unknown): string {
  const code = platform === 'tb' && Number(shopType) === 1 ? 'tm' : platform
  const file = files[code ?? '']
  return (file && assetUrl(`assets/images/mall/${file}.png`)) ?? ''
}
