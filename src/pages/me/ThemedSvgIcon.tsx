/*
 * Draws an SVG from an address as it is, or tinted once the dark theme is on and its text has been
 * read and found to name no fill or stroke. While that is unknown, or when reading fails, the
 * picture stays untinted.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { loadFile } from '#/net/loadFile.ts'
import { isDarkTheme } from '#/store/appearance.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { TintedPicture } from '#/ui/picture/TintedPicture.tsx'
import { svgHasFillOrStroke } from '#/ui/style/colours.ts'

interface ThemedSvgIconProps {
  address: string
  size?: number
}

/** An SVG icon from the network. In the dark, one without colours of its own takes the colour of the text. */
export const ThemedSvgIcon = observer(function ThemedSvgIcon({ address, size = 24 }: ThemedSvgIconProps) {
  const isColourless = useIsColourless(address, isDarkTheme())
  if (isColourless) return <TintedPicture src={address} width={size} height={size} colour="var(--text)" />
  return <NetworkImageView address={address} width={size} height={size} fit="contain" />
})

function useIsColourless(address: string, isDark: boolean): boolean {
  // Holds the address that was judged instead of a yes or no, so a verdict on an earlier address
  // never tints a new one.
  const [colourless, setColourless] = useState<string>()
  useEffect(() => {
    if (!isDark) return
    const closed = new AbortController()
    loadFile(address, { signal: closed.signal })
      .then(async (file) => !svgHasFillOrStroke(await file.text()) && setColourless(address))
      .catch(() => {})
    // Drops a load that a new address, a change of theme or unmounting has overtaken.
    return () => closed.abort()
  }, [address, isDark])
  return isDark && colourless === address
}
