import type { CSSProperties } from 'react'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { tapProps } from '#/ui/TapArea.tsx'
import { cornersToCss, isSet, objectPosition, sidesToCss } from './boxStyle.ts'
import { flexShare } from './flexStyle.ts'
import { type PictureMap, toDoubleOr } from './styleMap.ts'

interface StyledNetworkImageProps {
  address: string | null | undefined
  /** Width and height, by default 24 each. */
  list?: readonly unknown[]
  map?: PictureMap
  alt?: string
}

/** A picture from the network with corners, padding and a tap action. */
export function StyledNetworkImage({ address, list = [], map = {}, alt }: StyledNetworkImageProps) {
  const [width, height] = frameSize(list, map)
  const style: CSSProperties = { ...flexShare(map.exp) }
  if (isSet(map.br)) style.borderRadius = cornersToCss(map.br)
  // The corners are those of the picture, so the room around it is a margin.
  if (isSet(map.pd)) style.margin = sidesToCss(map.pd)
  if (isSet(map.ar)) style.aspectRatio = toDoubleOr(map.ar, 1)
  return (
    <NetworkImageView
      {...tapProps(map.fun)}
      address={address}
      width={width}
      height={height}
      fit={map.fit}
      alignment={map.ali ? objectPosition(map.ali) : undefined}
      resizeWidth={map.w ?? 500}
      alt={alt}
      style={style}
    />
  )
}

function frameSize(list: readonly unknown[], map: PictureMap): [width?: number | string, height?: number] {
  if (map.isNull) return ['auto']
  if (isSet(map.ar)) return ['100%']
  return [toDoubleOr(list[0], 24), toDoubleOr(list[1], 24)]
}
