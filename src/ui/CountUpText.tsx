/*
 * Shows a number that glides to its value over animation frames. A render that sees a new value
 * restarts the glide from the old target, and the effect then drives progress from 0 to 1.
 */
import { type HTMLAttributes, useEffect, useState } from 'react'

interface CountUpTextProps extends HTMLAttributes<HTMLSpanElement> {
  value: number
  decimals?: number
  prefix?: string
  durationMillis?: number
}

/** A number that counts up from 0 when it first shows, and from its old to its new value later. */
export function CountUpText({ value, decimals = 0, prefix = '', durationMillis, ...rest }: CountUpTextProps) {
  return (
    <span {...rest}>
      {prefix}
      {useGlide(value, durationMillis).toFixed(decimals)}
    </span>
  )
}

function useGlide(value: number, duration = 1200) {
  const [glide, setGlide] = useState({ from: 0, to: value })
  const [progress, setProgress] = useState(0)
  // Object.is counts NaN as equal to itself; with !== a NaN value would set state on every render
  // without end.
  if (!Object.is(glide.to, value)) {
    setGlide({ from: glide.to, to: value })
    setProgress(0)
  }

  useEffect(() => {
    const start = performance.now()
    let frame = requestAnimationFrame(function step(now) {
      const elapsed = Math.min(Math.max(now - start, 0) / duration, 1)
      // Fast at first, then slowing: at half the time progress is 0.9375, so a glide from 0 to 80
      // stands at 75.
      setProgress(1 - (1 - elapsed) ** 4)
      if (elapsed < 1) frame = requestAnimationFrame(step)
    })
    return () => cancelAnimationFrame(frame)
  }, [glide])

  return progress === 1 ? glide.to : glide.from + progress * (glide.to - glide.from)
}
