import type { Colour } from '#/ui/style/colours.ts'
import { assetUrl } from './assets.ts'
import { TintedPicture } from './TintedPicture.tsx'

interface ImageFromSourceProps {
  /** Its name, such as `assets/svg/F.svg`. */
  source: string
  size?: number
  /** Of the whole shape, in place of its own. */
  colour?: Colour
  className?: string
}

/** One of our own pictures, all of which are square. */
export function ImageFromSource({ source, size = 24, colour, className = '' }: ImageFromSourceProps) {
  const src = assetUrl(source)
  if (src && colour) {
    return <TintedPicture src={src} width={size} height={size} colour={colour} className={className} />
  }
  return <img src={src} alt="" className={`shrink-0 ${className}`} style={{ width: size, height: size }} />
}
