import type { CSSProperties, HTMLAttributes } from 'react'
import { resolveImageUrl } from './resolveImageUrl.ts'

interface NetworkImageProps extends Omit<HTMLAttributes<HTMLElement>, 'children'> {
  address: string | null | undefined
  /** Without a width the picture is as wide as its place, or as a class says. */
  width?: number | string
  height?: number | string
  fit?: CSSProperties['objectFit']
  /** Where the picture sits in its frame, as in CSS: `left top`, `50% 0%`. */
  alignment?: string
  /** Width asked of the server's picture store; 0 asks for the picture as it is. */
  resizeWidth?: number
  /** What the picture shows, where that says more than the text beside it. */
  alt?: string
}

/**
 * A picture from the network: a grey box while it loads, a mark when that fails, a faint box without a
 * request when there is no address. One element, since lists show thousands.
 */
export function NetworkImageView(props: NetworkImageProps) {
  const { address, width, height, fit = 'cover', alignment, resizeWidth, alt = '', ...rest } = props
  const url = resolveImageUrl(address, resizeWidth)
  const className = `network-image ${props.className ?? ''}`
  const style = { width, height, objectFit: fit, objectPosition: alignment, ...props.style }
  if (!url) {
    const name = alt ? { role: 'img', 'aria-label': alt } : undefined
    return <span {...name} {...rest} className={className} style={style} data-state="missing" />
  }
  return (
    <img
      // The attributes stand before the address, so that they hold when the browser starts to load.
      loading="lazy"
      decoding="async"
      alt={alt}
      {...rest}
      ref={noteCached}
      src={url}
      className={className}
      style={style}
    />
  )
}

/** A picture that the browser still has shows at once, without fading in. See `watchPictures` for the others. */
function noteCached(image: HTMLImageElement | null) {
  if (image?.complete && image.naturalWidth > 0) image.dataset.state = 'loaded'
}
