import { useEffect, useRef } from 'react'
import SignaturePad from 'signature_pad'

/** Lets the user write on a canvas with a finger. */
export function useSignaturePad() {
  const canvas = useRef<HTMLCanvasElement>(null)
  const pad = useRef<SignaturePad>(null)

  useEffect(() => {
    if (!canvas.current) return
    const board = new SignaturePad(canvas.current, { penColor: 'black', minWidth: 2, maxWidth: 2 })
    const sizes = new ResizeObserver(() => fit(board, canvas.current))
    sizes.observe(canvas.current)
    pad.current = board
    return () => {
      sizes.disconnect()
      board.off()
    }
  }, [])

  return { canvas, pad }
}

/** As many dots as its place has on the screen. What is written stays when the phone is turned. */
function fit(pad: SignaturePad, canvas: HTMLCanvasElement | null) {
  if (!canvas) return
  const strokes = pad.toData()
  canvas.width = canvas.clientWidth * devicePixelRatio
  canvas.height = canvas.clientHeight * devicePixelRatio
  canvas.getContext('2d')?.scale(devicePixelRatio, devicePixelRatio)
  pad.fromData(strokes)
}
