import { observer } from 'mobx-react-lite'
import { isBlankOrNullText } from '#/net/format.ts'
import { adjustColorForDarkMode, type Colour, parseHexColor } from '#/ui/style/colours.ts'
import { assetAddress } from './assetAddress.ts'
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
}

/** The icon of a menu entry, a tab or a title, with 4 of room around a picture. */
export const BuildIconFromUrl = observer(function BuildIconFromUrl(props: BuildIconFromUrlProps) {
  const { item, width, height } = props
  const { iconUrl } = item
  if (isBlankOrNullText(iconUrl)) return null
  const size = { width, height }
  const isOurs = !iconUrl.startsWith('http')
  if (iconUrl.endsWith('json')) return <LottieView src={isOurs ? assetAddress(iconUrl) : iconUrl} {...size} />

  const room = { margin: 4 }
  if (!iconUrl.split('?')[0]?.endsWith('svg')) {
    return <NetworkImageView address={iconUrl} fit="contain" resizeWidth={500} style={room} {...size} />
  }
  if (isOurs) {
    const colour = adjustColorForDarkMode(item.color ?? 'var(--text)')
    return <TintedPicture src={assetAddress(iconUrl)} colour={colour} style={room} {...size} />
  }
  const colour = item.iconColor && adjustColorForDarkMode(parseHexColor(item.iconColor))
  if (colour) return <TintedPicture src={iconUrl} colour={colour} style={room} {...size} />
  return <NetworkImageView address={iconUrl} fit="contain" style={room} {...size} />
})
