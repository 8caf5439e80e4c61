import { Capacitor } from '@capacitor/core'
import { TextZoom } from '@capacitor/text-zoom'

const largest = 1.3

/**
 * The phone enlarges all letters as its user has set, up to twice, for which no page has room. What is left of that
 * stands in `--letter-scale`, for sizes that are fitted to a width.
 */
export function limitLetterSize() {
  const root = document.documentElement
  const wanted = Number.parseFloat(getComputedStyle(root).fontSize) / 16
  const setScale = (scale: number) => root.style.setProperty('--letter-scale', String(scale))
  setScale(wanted)
  if (!Capacitor.isNativePlatform() || wanted <= largest) return
  // Where the phone refuses, the letters stay as large as they are.
  TextZoom.set({ value: largest }).then(
    () => setScale(largest),
    () => {},
  )
}
