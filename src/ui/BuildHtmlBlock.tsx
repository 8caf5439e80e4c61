import DOMPurify from 'dompurify'
import { type ReactNode, useLayoutEffect, useMemo, useRef, useState } from 'react'
import { createPortal } from 'react-dom'

interface BuildHtmlBlockProps {
  html: string
  /** Fills an empty element of the text, `<product-card data-index="0">`. */
  card?: (index: number) => ReactNode
}

/** Rich text of the operator, cleaned of everything that could run. */
export default function BuildHtmlBlock({ html, card }: BuildHtmlBlockProps) {
  const block = useRef<HTMLDivElement>(null)
  const clean = useMemo(() => ({ __html: DOMPurify.sanitize(html, { ADD_TAGS: ['product-card'] }) }), [html])
  const [places, setPlaces] = useState<HTMLElement[]>([])
  useLayoutEffect(
    () => setPlaces([...(block.current?.querySelectorAll<HTMLElement>('product-card') ?? [])]),
    [clean],
  )
  return (
    <>
      <div ref={block} className="html-block" dangerouslySetInnerHTML={clean} />
      {card &&
        places.map((place, index) => createPortal(card(Number(place.dataset.index)), place, String(index)))}
    </>
  )
}
