/*
 * Lets the user frame part of a picture and closes with that part as a JPEG-named file. The
 * cropper keeps reporting the image element and the framed area, which are held in refs until the
 * user taps the button in the top bar. Position, zoom and ratio are state, because the cropper is
 * controlled and must be drawn again when they change.
 */
import { useRef, useState } from 'react'
import Cropper, { type Area } from 'react-easy-crop'
import { drawPart } from '#/lib/drawPart.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { showToast } from '#/ui/showToast.tsx'

/** Width by height; undefined: that of the picture itself. */
const ratios = { 原图: undefined, '1:1': 1, '3:2': 3 / 2, '4:3': 4 / 3, '16:9': 16 / 9 }

/** Closes with the part of the picture that lies in the frame. */
export function AvatarCropper({ address }: { address: string }) {
  const close = useClose()
  const image = useRef<HTMLImageElement>(null)
  // Written on every move of the frame but read only in cut, so a ref avoids extra renders.
  const area = useRef<Area>(null)
  const [position, move] = useState({ x: 0, y: 0 })
  const [zoom, setZoom] = useState(1)
  // Stands in for the undefined ratio of 原图; a picture of 1200 by 800 gives 1.5. It is 1 until the
  // picture has loaded.
  const [ownRatio, setOwnRatio] = useState(1)
  const [ratio, setRatio] = useState<number | undefined>(1)

  async function cut() {
    // Before the picture has loaded there is nothing to cut, so an early tap does nothing.
    if (!image.current || !area.current) return
    const picture = await drawPart(image.current, area.current, { quality: 0.3 })
    close(new File([picture], 'avatar.jpg', { type: picture.type }))
  }

  return (
    <PageFrame topBar={<BuildAppBar title="裁剪头像" trailing="完成" onTrailingTap={cut} />}>
      <div className="flex h-full flex-col">
        <div className="relative flex-1 bg-black">
          <Cropper
            image={address}
            crop={position}
            zoom={zoom}
            aspect={ratio ?? ownRatio}
            onCropChange={move}
            onZoomChange={setZoom}
            onCropAreaChange={(_, pixels) => {
              // The second argument is the area in pixels of the picture; the ignored first one is
              // in percent.
              area.current = pixels
            }}
            setImageRef={(element) => {
              image.current = element.current
            }}
            onMediaLoaded={({ naturalWidth, naturalHeight }) => setOwnRatio(naturalWidth / naturalHeight)}
            mediaProps={{
              onError: () => {
                showToast('修改失败')
                // Closing without a value gives the opener undefined, the same as when the user
                // cuts nothing.
                close()
              },
            }}
          />
        </div>
        <div className="flex shrink-0 pb-(--inset-bottom)">
          {Object.entries(ratios).map(([name, value]) => (
            <button
              key={name}
              type="button"
              aria-pressed={value === ratio}
              className="h-12 flex-1 text-muted aria-pressed:font-semibold aria-pressed:text-main"
              onClick={() => setRatio(value)}
            >
              {name}
            </button>
          ))}
        </div>
      </div>
    </PageFrame>
  )
}
