import { observer } from 'mobx-react-lite'
import { type ReactNode, useLayoutEffect, useMemo, useRef, useState } from 'react'
import { createPortal } from 'react-dom'
import { isDarkTheme } from '#/store/appearance.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { cleanHtml } from './cleanHtml.ts'
import { BuildDiyStyledContainer } from './style/BuildDiyStyledContainer.tsx'

interface BuildHtmlBlockProps {
  html: string
  /** The frame of the text. */
  style?: ComponentStyle
  onTap?: () => void
  /** Fills an empty element of the text, `<product-card data-index="0">`. */
  card?: (index: number) => ReactNode
}

/** Rich text of the operator, with the code that cleans it: a page that shows it far down loads it lazily. */
export const BuildHtmlBlock = observer(function BuildHtmlBlock(props: BuildHtmlBlockProps) {
  const { html, style, onTap, card } = props
  const block = useRef<HTMLDivElement>(null)
  const isDark = isDarkTheme()
  const clean = useMemo(() => ({ __html: cleanHtml(html, isDark) }), [html, isDark])
  const [places, setPlaces] = useState<HTMLElement[]>([])
  useLayoutEffect(
    () => setPlaces([...(block.current?.querySelectorAll<HTMLElement>('product-card') ?? [])]),
    [clean],
  )
  return (
    <BuildDiyStyledContainer map={style} onTap={onTap}>
      <div ref={block} className="html-block" dangerouslySetInnerHTML={clean} />
      {card &&
        places.map((place, index) => createPortal(card(Number(place.dataset.index)), place, String(index)))}
    </BuildDiyStyledContainer>
  )
})
