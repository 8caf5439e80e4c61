import DOMPurify from 'dompurify'
import { type ReactNode, useLayoutEffect, useMemo, useRef, useState } from 'react'
import { createPortal } from 'react-dom'
import type { ComponentStyle } from '#/store/template.ts'
import { BuildDiyStyledContainer } from './style/BuildDiyStyledContainer.tsx'

interface BuildHtmlBlockProps {
  html: string
  /** The frame of the text. */
  style?: ComponentStyle
  onTap?: () => void
  /** Fills an empty element of the text, `<product-card data-index="0">`. */
  card?: (index: number) => ReactNode
}

/** Nothing in the text runs, leads away from the application or changes how the rest of it looks. */
const cleaning = {
  ADD_TAGS: ['product-card'],
  FORBID_TAGS: ['a', 'button', 'form', 'input', 'select', 'style', 'textarea'],
}

/** Rich text of the operator. Load it lazily: it brings the code that cleans the text with it. */
export default function BuildHtmlBlock({ html, style, onTap, card }: BuildHtmlBlockProps) {
  const block = useRef<HTMLDivElement>(null)
  const clean = useMemo(() => ({ __html: DOMPurify.sanitize(html, cleaning) }), [html])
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
}
