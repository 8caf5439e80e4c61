import type { ReactNode } from 'react'
import { useClose } from '#/navigator/useEntry.ts'

interface PickerFrameProps {
  title: string
  /** What the sheet closes with when the user agrees. */
  choice: unknown
  children: ReactNode
}

/** A sheet on which something is chosen and then agreed to. */
export function PickerFrame({ title, choice, children }: PickerFrameProps) {
  const close = useClose()
  return (
    <div className="pb-(--inset-bottom)">
      <header className="flex items-center justify-between border-line border-b text-base">
        <button type="button" className="p-4 text-muted active:opacity-60" onClick={() => close()}>
          取消
        </button>
        <h2>{title}</h2>
        <button type="button" className="p-4 text-main active:opacity-60" onClick={() => close(choice)}>
          确定
        </button>
      </header>
      {children}
    </div>
  )
}
