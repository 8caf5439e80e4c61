import type { ReactNode } from 'react'
import type { ComponentStyle } from '#/store/template.ts'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'

interface BlockFrameProps {
  style: ComponentStyle | undefined
  title: string
  /** Follows the title in its line. */
  aside: ReactNode
  /** For a tap anywhere on the block. */
  onTap?: () => void
  children: ReactNode
}

/** Goods under a title. The style frames them twice: the operator's pages reckon with its room inside as well. */
export function BlockFrame({ style, title, aside, onTap, children }: BlockFrameProps) {
  return (
    <BuildDiyStyledContainer map={style}>
      <BuildDiyStyledContainer map={style} onTap={onTap}>
        <div className="flex items-baseline gap-2 pb-2 text-muted text-xs">
          <h2 className="font-semibold text-[15px] text-text">{title}</h2>
          {aside}
        </div>
        {children}
      </BuildDiyStyledContainer>
    </BuildDiyStyledContainer>
  )
}
