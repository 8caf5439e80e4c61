/*
 * Offers a canvas to sign on, with buttons to cancel, start over and confirm. Confirming turns the
 * canvas into a PNG file, uploads it and closes the page with "ok" if that succeeds; cancelling
 * closes it without a result. The pad knows the strokes and the canvas has the picture, so
 * confirming needs both.
 */
import { useEffect } from 'react'
import { turnScreen } from '#/bridge/screenOrientation.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { userService } from '#/services/account/UserService.ts'
import { askServer } from '#/ui/askServer.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { showSnackText } from '#/ui/showToast.tsx'
import { useSignaturePad } from './useSignaturePad.ts'
import './signature.css'

/** Has the user sign the contract for memberships with a finger, and closes with "ok" then. */
export function SignaturePage() {
  const close = useClose()
  const { canvas, pad } = useSignaturePad()
  // The signal is all that this page needs as its state; the snack text takes it.
  const { closed } = usePageState((signal) => ({ closed: signal }))

  // The empty list ties the turning to the life of the page: landscape on mount, and portrait
  // again on unmount, whichever way the page was closed.
  useEffect(() => {
    void turnScreen('landscape')
    return () => void turnScreen('portrait')
  }, [])

  async function submitSignature() {
    if (!canvas.current || !pad.current) return
    // The pad has to be asked, since an untouched canvas would still give a valid PNG and be
    // uploaded.
    if (pad.current.isEmpty()) return showSnackText(closed, 'No content', 4000)
    const signature = await signaturePngBytes(canvas.current)
    const isSigned = await askServer(() => userService.uploadSignature(signature), {
      text: '正在生成电子合同',
    })
    // Without success the page stays open with its strokes, and the user can confirm once more.
    if (isSigned) close('ok')
  }

  return (
    <PageFrame topBar={<BuildAppBar title="签字" height={36} />}>
      <div className="flex h-full flex-col">
        <canvas
          ref={canvas}
          aria-label="签字板"
          className="mx-4 min-h-0 flex-1 rounded-lg border border-line bg-white"
        />
        <div className="flex shrink-0 justify-evenly gap-4 px-4 pt-2 pb-[calc(var(--inset-bottom)+8px)]">
          {[
            { label: '取消', onTap: () => close() },
            { label: '重写', onTap: () => pad.current?.clear() },
            { label: '确认', onTap: () => void submitSignature() },
          ].map(({ label, onTap }) => (
            <button
              key={label}
              type="button"
              className="finger-sized h-10 max-w-32 flex-1 rounded-lg border border-muted/60 bg-surface active:bg-fill"
              onClick={onTap}
            >
              {label}
            </button>
          ))}
        </div>
      </div>
    </PageFrame>
  )
}

/** Returns the signature as a PNG file: black strokes on a transparent background. */
async function signaturePngBytes(canvas: HTMLCanvasElement): Promise<File> {
  // toBlob answers through a callback, and with null if it can't make the picture, for example
  // from a canvas without width or height.
  const picture = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve))
  if (!picture) throw new Error('This phone cannot draw pictures')
  // The number is the millisecond part of the clock, from 0 to 999 and without leading zeros: a
  // time of 1700000000042 gives signature42.png. Names can therefore repeat and don't identify a
  // signature.
  return new File([picture], `signature${Date.now() % 1000}.png`, { type: picture.type })
}
