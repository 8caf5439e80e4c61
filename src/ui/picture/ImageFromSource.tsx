/*
 * Shows a picture from a built-in name, an address or a picked Blob. The hook at the end turns the
 * source into an address; the component then draws an empty place, a plain picture or a tinted
 * shape, depending on whether there is an address and a colour.
 */
import { type CSSProperties, useEffect, useState } from 'react'
import { isSet, sidesToCss } from '#/ui/style/boxStyle.ts'
import type { Colour } from '#/ui/style/colours.ts'
import { type Sides, toDoubleOr } from '#/ui/style/styleMap.ts'
import { tapProps } from '#/ui/TapArea.tsx'
import { assetUrl } from './assets.ts'
import { TintedPicture } from './TintedPicture.tsx'

interface ImageFromSourceProps {
  /** The name of a built-in picture, an address, or a picture that the user has picked. */
  source: string | Blob
  /** Width, height, colour of the whole shape, fit. */
  list?: readonly [width?: number, height?: number, colour?: Colour | null, fit?: CSSProperties['objectFit']]
  map?: { pd?: Sides; crr?: number; fun?: () => void }
  alt?: string
}

/** A picture that is at hand, 24 by 24 unless told otherwise. */
export function ImageFromSource({
  source,
  list = [24, 24, null, 'cover'],
  map = {},
  alt = '',
}: ImageFromSourceProps) {
  const src = useSourceAddress(source)
  const [width, height] = [toDoubleOr(list[0]), toDoubleOr(list[1])]
  // The fit falls back here too, since a caller's list replaces the default one as a whole and may
  // stop after the height.
  const [, , colour, objectFit = 'cover'] = list
  // With content-box the padding is added to the size: 24 wide with 4 on both sides takes 32.
  const style: CSSProperties = { boxSizing: 'content-box', borderRadius: map.crr, flexShrink: 0 }
  if (isSet(map.pd)) style.padding = sidesToCss(map.pd)
  const tap = tapProps(map.fun, true)
  // A Blob has no address until the effect has run. The empty span keeps its place meanwhile, so
  // that nothing around it moves, and takes no taps.
  if (!src) return <span style={{ ...style, width, height }} />
  if (!colour) return <img {...tap} src={src} alt={alt} style={{ ...style, width, height, objectFit }} />
  return (
    <span {...tap} style={style}>
      <TintedPicture src={src} width={width} height={height} colour={colour} />
    </span>
  )
}

function useSourceAddress(source: string | Blob): string | undefined {
  const [picked, setPicked] = useState<string>()
  useEffect(() => {
    if (typeof source === 'string') return
    const address = URL.createObjectURL(source)
    setPicked(address)
    // Runs when the source changes or the view goes. Without it the browser would hold the Blob's
    // data as long as the document lives.
    return () => URL.revokeObjectURL(address)
  }, [source])
  // Text needs no effect, so it has its address at the first render. `assets/images/mall/4.png`
  // becomes the address of `tb.svg`; text without a row in the table is used as an address itself.
  return typeof source === 'string' ? (assetUrl(source) ?? source) : picked
}
