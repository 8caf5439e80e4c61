import { platformLogoAsset } from './platformLogo.ts'

interface BuildPlatformIconProps {
  platform: string | undefined
  shopType?: unknown
  size?: number
  /** In place of the logo that cards have. */
  src?: string
}

/** The round logo of the platform that goods come from; it stands in a line of text. */
export function BuildPlatformIcon({
  platform,
  shopType,
  size = 14,
  src = platformLogoAsset(platform, shopType),
}: BuildPlatformIconProps) {
  if (!src) return null
  return (
    <img src={src} alt="" width={size} height={size} className="mr-1 inline rounded-full align-[-0.125em]" />
  )
}
