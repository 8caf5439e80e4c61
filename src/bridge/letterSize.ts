import { Capacitor } from '@capacitor/core'
import { TextZoom } from '@capacitor/text-zoom'

/** 1.3 on a phone of 375 pixels, on a narrower one so much less that a line has room for the same words. */
const largest = Math.min(1.3, Math.min(screen.width, screen.height) / 288)

/**
 * The phone enlarges all letters as its user has set, up to twice, for which no page has room. What is left of that
 * stands in `--letter-scale`, for sizes that are fitted to a width.
 */
export function limitLetterSize() {
  const root = document.documentElement
  const setScale = (scale: number) => root.style.setProperty('--letter-scale', String(scale))
  const wanted = Number.parseFloat(getComputedStyle(root).fontSize) / 16
  setScale(wanted)
  if (!Capacitor.isNativePlatform() || wanted <= largest) return
  // Where the phone refuses, the letters stay as large as they are.
  TextZoom.set({ value: largest }).then(
    () => setScale(largest),
    () => {},
  )
}
