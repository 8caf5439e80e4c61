import { type CSSProperties, useEffect, useRef } from 'react'
import { appLog } from '#/net/appLog.ts'
import { loadFile } from '#/net/loadFile.ts'

interface Animation {
  /** Pictures, which stand in the file (`e`) or beside it. */
  assets?: { e?: number; u?: string; p?: string }[]
}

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
    playIn(frame.current, src, closed.signal).catch((error) => appLog('animation', src, error))
    return () => closed.abort()
  }, [src])
  return <span ref={frame} style={{ display: 'block', flexShrink: 0, width, height, ...style }} />
}

async function playIn(container: HTMLElement | null, address: string, closed: AbortSignal) {
  const [{ default: lottie }, animationData] = await Promise.all([
    import('lottie-web/build/player/lottie_light'),
    loadAnimation(address),
  ])
  if (closed.aborted || !container) return
  const animation = lottie.loadAnimation({
    container,
    animationData,
    renderer: 'svg',
    loop: true,
    autoplay: true,
  })
  closed.addEventListener('abort', () => animation.destroy())
}

/** Loads a JSON animation for the player, which would take the style sheets of its fonts for the whole page. */
async function loadAnimation(address: string): Promise<Animation> {
  const text = await (await loadFile(address)).text()
  const animation: Animation = JSON.parse(text, (key, value) => (key === 'fPath' ? undefined : value))
  const file = new URL(address, location.href)
  for (const asset of animation.assets ?? []) {
    if (asset.p && !asset.e)
      Object.assign(asset, { u: '', p: new URL(`${asset.u ?? ''}${asset.p}`, file).href })
  }
  return animation
}
