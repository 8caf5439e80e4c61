import type { Colour } from '#/ui/style/colours.ts'
import { assetUrl } from './assets.ts'
import { TintedPicture } from './TintedPicture.tsx'

interface AssetPictureProps {
  /** A file under `assets/images`, such as `cash/rmb`, or a whole path, such as `assets/svg/arrow.svg`. */
  name: string
  width?: number
  height?: number
  /** Of the whole shape, in place of its own. */
  colour?: Colour
  className?: string
}

/** One of our own pictures. */
export function AssetPicture({
  name,
  width = 24,
  height = width,
  colour,
  className = '',
}: AssetPictureProps) {
  const src = assetUrl(name.startsWith('assets/') ? name : `assets/images/${name}`)
  const size = { width, height }
  if (!src) return <span className="shrink-0" style={size} />
  if (colour) return <TintedPicture src={src} colour={colour} className={className} {...size} />
  return <img src={src} alt="" className={`shrink-0 object-contain ${className}`} style={size} />
}
