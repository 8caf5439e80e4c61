/*
 * Draws one PDF page on a canvas and sets the page's text as the canvas label. The effect draws on
 * mount and again for another document or index; its cleanup aborts a signal that cancels a
 * drawing still under way.
 */
import type { PDFDocumentProxy } from 'pdfjs-dist/legacy/build/pdf.mjs'
import { useEffect, useEffectEvent, useRef, useState } from 'react'

interface ContractPageProps {
  contract: PDFDocumentProxy
  /** From 0. */
  index: number
  onFailure: () => void
}

export function ContractPage({ contract, index, onFailure }: ContractPageProps) {
  const canvas = useRef<HTMLCanvasElement>(null)
  const [text, setText] = useState('')
  // Lets the effect call the newest onFailure without depending on it, so a new callback from the
  // parent doesn't draw the page again.
  const fail = useEffectEvent(onFailure)

  useEffect(() => {
    // A cancelled drawing rejects as well; asking the signal in the catch keeps a page that was
    // merely left from being reported as a failure.
    const left = new AbortController()
    drawPage(contract, index, canvas.current, left.signal)
      .then(setText)
      .catch(() => left.signal.aborted || fail())
    return () => left.abort()
  }, [contract, index])

  return <canvas ref={canvas} role="img" aria-label={text} className="rounded bg-white shadow" />
}

/** Draws the page, and returns its text for screen readers. */
async function drawPage(
  contract: PDFDocumentProxy,
  index: number,
  canvas: HTMLCanvasElement | null,
  left: AbortSignal,
): Promise<string> {
  // pdf.js counts pages from 1.
  const page = await contract.getPage(index + 1)
  left.throwIfAborted()
  // Drawn larger than it is shown, to stay sharp when the user enlarges it.
  const width = (canvas?.parentElement?.clientWidth ?? 0) * Math.min(2 * devicePixelRatio, 4)
  // The scale that reaches the wanted width: a place of 360 pixels at a devicePixelRatio of 3
  // gives 360 × min(6, 4) = 1440 dots, so a page 600 units wide gets scale 2.4.
  const viewport = page.getViewport({ scale: width / page.getViewport({ scale: 1 }).width })
  // Has to come before the drawing, because setting the size of a canvas clears it.
  if (canvas) Object.assign(canvas, { width: viewport.width, height: viewport.height })
  const drawing = page.render({ canvas, viewport })
  left.addEventListener('abort', () => drawing.cancel())
  await drawing.promise
  const { items } = await page.getTextContent()
  return items.map((item) => ('str' in item ? item.str : '')).join('')
}
