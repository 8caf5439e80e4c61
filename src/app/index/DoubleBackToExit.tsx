import { type ReactNode, useRef } from 'react'
import { useBackHandler } from '#/navigator/useEntry.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { cancelToast, showToast } from '#/ui/showToast.tsx'

const interval = 2500

/** On the last page one press of the back key warns, and a second one soon after it leaves. */
export function DoubleBackToExit({ children }: { children: ReactNode }) {
  const lastPress = useRef(Number.NEGATIVE_INFINITY)
  useBackHandler(function handleIndexBackPress() {
    const now = Date.now()
    if (now - lastPress.current <= interval) {
      cancelToast()
      return false
    }
    lastPress.current = now
    showToast(`再次点击退出${appGlobals.config.appInfo.appName}`)
    return true
  })
  return children
}
