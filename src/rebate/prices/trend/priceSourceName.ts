import { outsideApps } from '#/bridge/outsideApps.ts'
import { table } from '#/lib/table.ts'
import { settings } from '#/settings.ts'

/** Some platforms have a code of their own here. */
const sources: Record<string, { name: string } | undefined> = table({
  ...outsideApps,
  if: outsideApps.idleFish,
  ele: outsideApps.eleme,
  dd: outsideApps.didi,
})

/** Who has recorded the prices of a platform. */
export function priceSourceName(platform: string): string {
  return sources[platform]?.name ?? (platform || settings.priceSource)
}
