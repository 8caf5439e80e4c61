/*
 * Draws the captcha dialog: a header, the picture with its piece, and the slider below. The
 * pictures and the slider share one state: a drag on the slider changes its position, which moves
 * the piece, and a passed check closes the dialog.
 */
import { observer } from 'mobx-react-lite'
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { CloseButton } from '#/ui/dialogs/CloseButton.tsx'
import { Spinner } from '#/ui/Spinner.tsx'
import { pieceWidth, puzzleWidth, share } from './puzzleUnits.ts'
import { SliderCaptchaState } from './SliderCaptchaState.ts'
import { SliderTrack } from './SliderTrack.tsx'

/** A picture with a gap and the piece that fits into it. On a narrow screen all of it shrinks together. */
export function SliderCaptcha() {
  const close = useClose()
  // The state calls close with the encrypted verification once the server has accepted the
  // position.
  const state = usePageState((closed) => new SliderCaptchaState(closed, close))
  return (
    <div className="-m-5">
      <header className="flex items-center justify-between border-line border-b px-[15px] py-3">
        <h2 className="text-base">验证码</h2>
        <CloseButton className="-my-1" />
      </header>
      <div className="space-y-2.5 p-2.5 pb-5">
        <div className="relative grid aspect-2/1 place-items-center overflow-hidden rounded bg-fill">
          <PuzzlePictures state={state} />
        </div>
        <SliderTrack state={state} />
      </div>
    </div>
  )
}

/**
 * Observes by itself, so a drag redraws the pictures but not the dialog around them.
 */
const PuzzlePictures = observer(function PuzzlePictures({ state }: { state: SliderCaptchaState }) {
  const { step, puzzle, position } = state
  // Has to come before the check for a puzzle: loading clears the puzzle too, and only afterwards
  // does a missing one mean a failed fetch.
  if (step === 'loading') return <Spinner />
  if (!puzzle) {
    return (
      <button type="button" className="size-full text-main" onClick={() => state.loadCaptcha()}>
        点击重试
      </button>
    )
  }
  // Both pictures are placed in puzzle units: at position 155 the piece begins at 50%.
  return (
    <>
      <PuzzlePicture base64={puzzle.originalImageBase64} left={0} width={puzzleWidth} />
      <PuzzlePicture base64={puzzle.jigsawImageBase64} left={position} width={pieceWidth} />
    </>
  )
})

function PuzzlePicture({ base64, left, width }: { base64: string; left: number; width: number }) {
  if (!base64) return null
  return (
    <img
      src={`data:image/png;base64,${base64}`}
      alt=""
      className="absolute inset-y-0 h-full"
      style={{ left: share(left), width: share(width) }}
    />
  )
}
