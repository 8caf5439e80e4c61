/*
 * Mirrors the system's colour scheme in one observable, so that observers render again when it
 * changes.
 */
import { makeAutoObservable } from 'mobx'

/** Light or dark, as the phone is set. */
class Appearance {
  isDark = false

  constructor() {
    makeAutoObservable(this)
    const dark = globalThis.matchMedia?.('(prefers-color-scheme: dark)')
    // Where `matchMedia` does not exist, the theme stays light.
    if (!dark) return
    this.isDark = dark.matches
    dark.addEventListener('change', () => {
      this.isDark = dark.matches
    })
  }
}

export const appearance = new Appearance()

export function isDarkTheme(): boolean {
  return appearance.isDark
}
