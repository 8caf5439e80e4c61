import { cqwFont } from '#/ui/style/cqw.ts'
import { tapProps } from '#/ui/TapArea.tsx'
import { PlatformTag } from '../PlatformTag.tsx'
import { openPriceProtectClaim } from './openPriceProtectClaim.ts'

/** The platforms that pay back the difference. */
export const protectingPlatforms = [
  { platform: 'jd', name: '京东价保', badge: 'JD' },
  { platform: 'tb', name: '淘宝价保', badge: '淘' },
  { platform: 'vip', name: '唯品会价保', badge: '唯' },
] as const

interface PlatformProtectCardProps {
  platform: string
  name: string
  badge: string
  /** By how much prices have fallen, in yuan. */
  amount?: string
}

/** Leads to the page on which a platform pays back the difference. */
export function PlatformProtectCard({ platform, name, badge, amount }: PlatformProtectCardProps) {
  return (
    <div
      {...tapProps(() => openPriceProtectClaim(platform))}
      className="@container flex-1 rounded-[10px] bg-fill p-2 active:brightness-97"
    >
      <p className="flex flex-wrap items-center gap-1 whitespace-nowrap text-xs">
        {/* Tags and names are as wide for all, so that all or none go to a line of their own. */}
        <span className="grid w-[calc(22px*var(--letter-scale,1))] text-center">
          <PlatformTag platform={platform}>{badge}</PlatformTag>
        </span>
        <span className="w-[calc(60px*var(--letter-scale,1))]">{name}</span>
      </p>
      {amount !== undefined && (
        <>
          <p
            className="mt-2 whitespace-nowrap font-bold leading-6"
            style={{ fontSize: `min(18px, ${cqwFont(160 / amount.length)})` }}
          >
            {amount}元
          </p>
          <p className="mt-2.5 grid h-8 place-items-center rounded-full bg-main font-medium text-on-main text-xs">
            一键直达
          </p>
        </>
      )}
    </div>
  )
}
