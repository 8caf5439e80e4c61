import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { useClose } from '#/navigator/useEntry.ts'
import { followFinger } from '../followFinger.ts'
import { Barrier } from './Barrier.tsx'
import { useDialogPanel } from './useDialogPanel.ts'

/** Holds a sheet at the bottom edge. It follows the finger down and closes when it is let go low or in a flick. */
export function SheetFrame({ children }: { children: ReactNode }) {
  const close = useEffectEvent(useClose())
  const panel = useDialogPanel()
  useEffect(() => {
    const sheet = panel.ref.current
    if (!sheet) return
    return followFinger(sheet, 'down', {
      accepts: (target) => !takesDownwardDrag(target, sheet),
      move: (distance) =>
        Object.assign(sheet.style, { transform: `translateY(${distance}px)`, transition: 'none' }),
      end: (distance, speed) => {
        Object.assign(sheet.style, { transform: '', transition: '' })
        if (speed > 0.5 || distance > sheet.offsetHeight / 3) close()
      },
    })
  }, [panel.ref])
  return (
    <div className="flex h-full flex-col justify-end pt-[calc(var(--inset-top)+24px)]">
      <Barrier dismissible />
      <div
        {...panel}
        className="relative flex min-h-0 flex-col overflow-hidden rounded-t-2xl bg-surface outline-none transition duration-250 ease-(--ease-out-cubic) in-data-leaving:translate-y-full in-data-leaving:duration-160 starting:translate-y-full"
      >
        {children}
      </div>
    </div>
  )
}

/** Whether what lies under the finger needs the drag itself: a list that is not at its top, or a wheel. */
function takesDownwardDrag(target: Element, sheet: Element): boolean {
  for (let element: Element | null = target; element && element !== sheet; element = element.parentElement) {
    if (element.scrollTop > 0 || getComputedStyle(element).touchAction === 'pan-x') return true
  }
  return false
}
