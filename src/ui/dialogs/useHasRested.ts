import { useEffect, useState } from 'react'

/** Whether, since the calling view has opened, there was once no tap for so many milliseconds. */
export function useHasRested(millis: number): boolean {
  const [hasRested, setRested] = useState(millis === 0)
  useEffect(() => {
    if (hasRested) return
    const wait = () => setTimeout(() => setRested(true), millis)
    let rest = wait()
    const beginAnew = () => {
      clearTimeout(rest)
      rest = wait()
    }
    addEventListener('pointerdown', beginAnew, true)
    return () => {
      clearTimeout(rest)
      removeEventListener('pointerdown', beginAnew, true)
    }
  }, [hasRested, millis])
  return hasRested
}
