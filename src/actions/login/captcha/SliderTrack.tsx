/*
 * Draws the slider and turns the finger's way across it into puzzle units for the state. The state
 * limits the position and the handle is redrawn from there, so the component keeps only where the
 * finger began. Letting go starts the check.
 */
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { Icon } from '#/ui/icons/Icon.tsx'
import { farthest, handleWidth, puzzleWidth, share } from './puzzleUnits.ts'
import type { SliderCaptchaState } from './SliderCaptchaState.ts'

const textColours = {
  loading: 'text-muted',
  ready: 'text-muted',
  dragging: 'text-muted',
  checking: 'text-muted',
  failed: 'text-danger',
  verified: 'text-success',
}

/** The handle on its way to the right moves the piece of the puzzle above it. */
export const SliderTrack = observer(function SliderTrack({ state }: { state: SliderCaptchaState }) {
  const { step, position, message } = state
  const track = useRef<HTMLDivElement>(null)
  // The clientX of the press. Nothing drawn depends on it, so a ref does.
  const start = useRef(0)
  const isVerified = step === 'verified'
  const hint = step === 'dragging' ? '' : '向右滑动滑块完成验证'

  function follow(x: number) {
    const width = track.current?.clientWidth ?? puzzleWidth
    // On a track 155 pixels wide, a finger that has come 62 pixels has moved 62 * 310 / 155 = 124
    // units.
    state.drag(((x - start.current) * puzzleWidth) / width)
  }

  return (
    <div
      ref={track}
      className="relative flex h-10 items-center rounded-full bg-page text-xs inset-ring inset-ring-line"
    >
      {position > 0 && (
        <div
          className={`absolute inset-y-0 left-0 rounded-full ${isVerified ? 'bg-success/30' : 'bg-main/15'}`}
          style={{ width: share(position + handleWidth) }}
        />
      )}
      <p role="status" className={`absolute text-center ${textColours[step]}`} style={besideHandle(position)}>
        {message || hint}
      </p>
      <div
        role="slider"
        tabIndex={-1}
        aria-label="滑块"
        aria-valuemin={0}
        aria-valuemax={farthest}
        aria-valuenow={Math.round(position)}
        className={`absolute inset-y-0 flex touch-none items-center justify-center rounded-full bg-surface shadow-md ${isVerified ? 'text-success' : 'text-main'}`}
        style={{ left: share(position), width: share(handleWidth) }}
        onPointerDown={(event) => {
          // Keeps the moves coming after the finger has slid off the narrow handle. The capture
          // ends on release and on cancel alike, so one handler below covers both.
          event.currentTarget.setPointerCapture(event.pointerId)
          start.current = event.clientX
        }}
        onPointerMove={(event) => {
          // A mouse that only hovers over the handle has no capture and must not drag it.
          if (event.currentTarget.hasPointerCapture(event.pointerId)) follow(event.clientX)
        }}
        onLostPointerCapture={() => state.letGo()}
      >
        <Icon name={isVerified ? 'check' : 'doubleChevronRight'} size={22} />
      </div>
    </div>
  )
})

/** The handle hides no message: it stands on the side with more room. */
function besideHandle(position: number) {
  // The farthest position is 268, so the message changes sides beyond 134. At 200 it fills the
  // room from the left edge up to the handle, which leaves 310 - 200 = 110 units on the right.
  return position > farthest / 2
    ? { left: 0, right: share(puzzleWidth - position) }
    : { left: share(position + handleWidth), right: 0 }
}
