import type { ReactNode } from 'react'
import { BuildDiyStyledContainer, type DiyStyle } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { toDoubleOr } from '#/ui/style/styleMap.ts'

interface PartFrameProps {
  style: DiyStyle | undefined
  /** "2": at the right end. */
  align?: number | string
  onTap?: () => void
  children: ReactNode
}

/** Words of a composed card, in the frame that the server asks for, across the width of their cell. */
export function PartFrame({ style, align, onTap, children }: PartFrameProps) {
  const waliy = toDoubleOr(style?.waliy)
  return (
    <div
      className="grid size-full grid-cols-1"
      style={{ gridTemplateRows: `${1 + waliy}fr auto ${1 - waliy}fr` }}
    >
      <div className="row-start-2 min-w-0">
        <BuildDiyStyledContainer map={style} onTap={onTap}>
          <div className={`flex items-center ${String(align) === '2' ? 'justify-end' : ''}`}>{children}</div>
        </BuildDiyStyledContainer>
      </div>
    </div>
  )
}
