import type { Colour } from '#/ui/style/colours.ts'

interface TintedPictureProps {
  src: string
  width: number
  height: number
  colour: Colour
  className?: string
}

/**
 * The shape of a picture in one colour. The picture itself stands just outside the frame and its shadow
 * inside; a mask would be shorter, but the browser refuses masks from other servers.
 */
export function TintedPicture({ src, width, height, colour, className = '' }: TintedPictureProps) {
  return (
    <span className={`block shrink-0 overflow-hidden ${className}`} style={{ width, height }}>
      <img
        key={src}
        src={src}
        alt=""
        className="size-full object-contain data-[state=failed]:invisible"
        style={{ transform: `translateX(${-width}px)`, filter: `drop-shadow(${width}px 0 ${colour})` }}
      />
    </span>
  )
}
