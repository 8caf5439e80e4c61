import { platformLogoAsset } from './platformLogo.ts'

interface BuildPlatformIconProps {
  platform: string | undefined
  shopType?: unknown
  size?: number
}

/** The round logo of the platform that goods come from; it stands in a line of text. */
export function BuildPlatformIcon({ platform, shopType, size = 14 }: BuildPlatformIconProps) {
  const src = platformLogoAsset(platform, shopType)
  if (!src) return null
  return (
    <img src={src} alt="" width={size} height={size} className="mr-1 inline rounded-full align-[-0.125em]" />
  )
}
