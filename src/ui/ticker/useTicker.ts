import { useEffect, useState } from 'react'

/** Counts on every five seconds, as long as there is more than one line to show: see `Ticker`. */
export function useTicker(lineCount: number): number {
  const [step, setStep] = useState(0)
  const moves = lineCount > 1
  useEffect(() => {
    if (!moves) return
    const timer = setInterval(() => setStep((current) => current + 1), 5000)
    return () => clearInterval(timer)
  }, [moves])
  return step
}
