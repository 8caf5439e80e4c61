import { Capacitor, SystemBars, SystemBarsStyle, SystemBarType } from '@capacitor/core'
import { autorun, observable } from 'mobx'
import { useEffect } from 'react'
import type { Entry } from '#/navigator/Entry.ts'
import { navigatorContext } from '#/navigator/stack.ts'
import { useTabShown } from '#/navigator/tabPlace.tsx'
import { useEntry } from '#/navigator/useEntry.ts'
import { isDarkTheme } from '#/store/appearance.ts'

export type Brightness = 'light' | 'dark'

/**
 * Older web views end below the status bar. The phone paints its ground there, light or dark as it is set, whatever the
 * page looks like.
 */
const reachesBehindStatusBar = Number(/Chrome\/(\d+)/.exec(navigator.userAgent)?.[1]) >= 140

/** What each open page has asked for; the uppermost one counts. */
const requestedIcons = observable.map<Entry, Brightness | undefined>([], { deep: false })

/** Light icons on a dark theme, dark ones on a light theme. */
function oppositeBrightness(): Brightness {
  return isDarkTheme() ? 'light' : 'dark'
}

/** Sets the brightness of the phone's status-bar icons while the calling page is the uppermost one in sight. */
export function useStatusBarIcons(brightness?: Brightness) {
  const entry = useEntry()
  const isShown = useTabShown()
  useEffect(() => {
    if (!isShown) return
    requestedIcons.set(entry, brightness)
    return () => void requestedIcons.delete(entry)
  }, [entry, brightness, isShown])
}

function statusBarIcons(): Brightness {
  const page = navigatorContext.open.findLast((entry) => requestedIcons.has(entry))
  const requested = page && requestedIcons.get(page)
  return (reachesBehindStatusBar && requested) || oppositeBrightness()
}

function setIcons(bar: SystemBarType, icons: Brightness) {
  // The phone names the bar after what lies under the icons.
  const style = icons === 'light' ? SystemBarsStyle.Dark : SystemBarsStyle.Light
  void SystemBars.setStyle({ bar, style })
}

if (Capacitor.isNativePlatform()) {
  autorun(() => setIcons(SystemBarType.StatusBar, statusBarIcons()))
  autorun(() => setIcons(SystemBarType.NavigationBar, oppositeBrightness()))
}
