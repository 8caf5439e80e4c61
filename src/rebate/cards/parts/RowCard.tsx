import type { ReactNode } from 'react'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'

interface RowCardProps {
  picture: string | undefined
  pictureSize: number
  /** Where the picture stands when the lines beside it are higher, and its corners. */
  pictureClass?: string
  /** Room inside, and between picture and lines. */
  className: string
  /** More room around the lines, for a picture that fills the card's edge. */
  linesClass?: string
  children: ReactNode
}

/** Goods with the picture on the left and lines on the right; `mt-auto` moves a line and all below it down. */
export function RowCard(props: RowCardProps) {
  const { picture, pictureSize, pictureClass = 'self-center rounded-lg', linesClass = '' } = props
  return (
    <div className={`flex w-full bg-surface text-left ${props.className}`}>
      <NetworkImageView address={picture} width={pictureSize} height={pictureSize} className={pictureClass} />
      <div className={`flex min-w-0 flex-1 flex-col ${linesClass}`}>{props.children}</div>
    </div>
  )
}
