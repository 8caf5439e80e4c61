import type { CSSProperties } from 'react'
import type { Colour } from '#/ui/style/colours.ts'

interface TintedPictureProps {
  src: string
  width: number
  height: number
  colour: Colour
  style?: CSSProperties
}

/**
 * The shape of a picture in one colour. The picture itself stands just outside the frame and its shadow
 * inside; a mask would be shorter, but the browser refuses masks from other servers.
 */
export function TintedPicture({ src, width, height, colour, style }: TintedPictureProps) {
  return (
    <span style={{ display: 'block', flexShrink: 0, overflow: 'hidden', width, height, ...style }}>
      <img
        src={src}
        alt=""
        style={{
          width,
          height,
          objectFit: 'contain',
          transform: `translateX(${-width}px)`,
          filter: `drop-shadow(${width}px 0 ${colour})`,
        }}
      />
    </span>
  )
}
