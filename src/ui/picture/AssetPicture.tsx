import type { Colour } from '#/ui/style/colours.ts'
import { ImageFromSource } from './ImageFromSource.tsx'

interface AssetPictureProps {
  /** Under `assets/images`, such as `cash/rmb`. */
  name: string
  width?: number
  height?: number
  /** Of the whole shape, in place of its own. */
  colour?: Colour
}

/** One of our own pictures. */
export function AssetPicture({ name, width = 24, height = width, colour }: AssetPictureProps) {
  return <ImageFromSource source={`assets/images/${name}.png`} list={[width, height, colour, 'contain']} />
}
