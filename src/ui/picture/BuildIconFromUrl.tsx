import { observer } from 'mobx-react-lite'
import { isBlankOrNullText } from '#/lib/texts.ts'
import { absoluteImageUrl } from '#/net/absoluteImageUrl.ts'
import { adjustColorForDarkMode, type Colour, parseHexColor } from '#/ui/style/colours.ts'
import { assetUrl } from './assets.ts'
import { LottieView } from './LottieView.tsx'
import { NetworkImageView } from './NetworkImageView.tsx'
import { TintedPicture } from './TintedPicture.tsx'

/** What the server says of an icon. */
export interface IconItem {
  /** A picture, an SVG or a JSON animation, from the network or one of our own. */
  iconUrl?: string | null
  /** Colour of an SVG from the network; without one it keeps its own. */
  iconColor?: string | null
  /** Colour of an SVG of our own. */
  color?: Colour
}

interface BuildIconFromUrlProps {
  item: IconItem
  width: number
  height: number
  className?: string
}

/** The icon of a menu entry or a title, with 4 of room around a picture. */
export const BuildIconFromUrl = observer(function BuildIconFromUrl(props: BuildIconFromUrlProps) {
  const { item, className = 'm-1', ...size } = props
  if (isBlankOrNullText(item.iconUrl)) return null
  const address = absoluteImageUrl(item.iconUrl)
  const isOurs = !address.startsWith('http')
  const src = isOurs ? assetUrl(address) : address
  if (!src) return <span style={size} />
  if (address.endsWith('json')) return <LottieView src={src} {...size} />

  const isSvg = address.split('?')[0]?.endsWith('svg')
  const colour = isOurs ? (item.color ?? 'var(--text)') : item.iconColor && parseHexColor(item.iconColor)
  if (isSvg && colour) {
    return <TintedPicture src={src} colour={adjustColorForDarkMode(colour)} className={className} {...size} />
  }
  // Round only while it loads: the picture has a shape of its own.
  const shape = 'not-data-state:rounded-[30%]'
  return <NetworkImageView address={src} fit="contain" className={`${className} ${shape}`} {...size} />
})

/** A `BuildIconFromUrl` without the room around it. */
export function IconFromConfig(props: BuildIconFromUrlProps) {
  return <BuildIconFromUrl className="" {...props} />
}
