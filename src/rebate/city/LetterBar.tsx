/*
 * Turns the height of a finger on the column into one of 27 letters. Pressing and moving both run
 * through follow, and the touched letter doubles as the sign that a finger is down.
 */
import { type PointerEvent, useState } from 'react'

const letters = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ#']

/** A column of letters. Calls `onLetter` with the one under the finger, and shows it large. */
export function LetterBar({ onLetter }: { onLetter: (letter: string) => void }) {
  // Empty while no finger is down, which keeps a hovering mouse from choosing letters.
  const [touched, setTouched] = useState('')

  const follow = ({ currentTarget, clientY }: PointerEvent) => {
    const { top, height } = currentTarget.getBoundingClientRect()
    // With the full height of 27 × 16 = 432px, a finger 40px down gives 2.5, so index 2, 'C'.
    const place = Math.floor(((clientY - top) / height) * letters.length)
    const letter = letters[Math.min(Math.max(place, 0), letters.length - 1)] ?? ''
    // Many moves fall on the same letter; only a change reaches the caller.
    if (letter === touched) return
    setTouched(letter)
    onLetter(letter)
  }

  return (
    <div aria-hidden className="absolute inset-y-0 right-0 flex items-center pb-(--inset-bottom)">
      <div
        className="flex max-h-full w-[30px] touch-none select-none flex-col text-center text-[min(12px,1.9vh/var(--letter-scale,1))] text-muted"
        style={{ height: letters.length * 16 }}
        onPointerDown={(event) => {
          // Keeps the moves coming after the finger slides off the narrow column. They may then
          // lie above or below it, which is why the index is clamped.
          event.currentTarget.setPointerCapture(event.pointerId)
          follow(event)
        }}
        onPointerMove={(event) => touched && follow(event)}
        onPointerUp={() => setTouched('')}
        onPointerCancel={() => setTouched('')}
      >
        {letters.map((letter) => (
          <span key={letter} className="flex min-h-0 flex-1 items-center justify-center leading-none">
            {letter}
          </span>
        ))}
      </div>
      {touched && (
        <div className="pointer-events-none fixed inset-0 grid place-items-center">
          <span className="grid size-18 place-items-center rounded-md bg-black/87 text-2xl text-white">
            {touched}
          </span>
        </div>
      )}
    </div>
  )
}
