import { type CSSProperties, useEffect, useRef } from 'react'

interface LottieViewProps {
  /** Address of the animation's JSON file. */
  src: string
  width: number
  height: number
  style?: CSSProperties
}

/** A drawn animation without end. The player is loaded with the first one. */
export function LottieView({ src, width, height, style }: LottieViewProps) {
  const frame = useRef<HTMLSpanElement>(null)
  useEffect(() => {
    const closed = new AbortController()
    void playIn(frame.current, src, closed.signal)
    return () => closed.abort()
  }, [src])
  return <span ref={frame} style={{ display: 'block', flexShrink: 0, width, height, ...style }} />
}

async function playIn(container: HTMLElement | null, path: string, closed: AbortSignal) {
  const { default: lottie } = await import('lottie-web/build/player/lottie_light')
  if (closed.aborted || !container) return
  const animation = lottie.loadAnimation({ container, path, renderer: 'svg', loop: true, autoplay: true })
  closed.addEventListener('abort', () => animation.destroy())
}
