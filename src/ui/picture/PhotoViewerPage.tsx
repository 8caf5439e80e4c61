/*
 * Lays a counter and a close button over pictures that fill the page. The part that swipes and
 * zooms is loaded on demand and reports the picture in sight, which the counter then shows. A tap
 * on a picture and the button end in the same close.
 */
import { useState } from 'react'
import { useClose } from '#/navigator/useEntry.ts'
import { Icon } from '../icons/Icon.tsx'
import { LoadingOverlay } from '../LoadingOverlay.tsx'
import { lateView } from '../lateView.tsx'
import { useStatusBarIcons } from '../page/statusBarIcons.ts'

const ZoomablePictures = lateView(
  async () => (await import('./ZoomablePictures.tsx')).ZoomablePictures,
  () => <LoadingOverlay color="white" />,
)

interface PhotoViewerProps {
  urls: string[]
  initialIndex?: number
  /** How far a picture can be enlarged. */
  maxZoom?: number
}

/** Pictures side by side on a dark background; a tap closes them. Open it with `openImagePreviewRoute`. */
export function PhotoViewerPage({ urls, initialIndex = 0, maxZoom = 3 }: PhotoViewerProps) {
  // Both uses wrap it in a function of their own, so that the click event doesn't reach it as an
  // argument.
  const close = useClose()
  // Counts from 0 and is shown one higher: index 2 of five pictures reads 3/5. It starts at the
  // picture asked for, so the counter is right while the slider still loads.
  const [index, setIndex] = useState(initialIndex)
  useStatusBarIcons('light')
  // The header lets touches through to the pictures, but for its two ends. The empty span is as
  // wide as the button, which keeps the counter in the middle.
  return (
    <div className="relative h-full bg-[#191919] text-white">
      <ZoomablePictures
        urls={urls}
        initialIndex={initialIndex}
        maxZoom={maxZoom}
        onIndexChange={setIndex}
        onTap={() => close()}
      />
      <header className="pointer-events-none absolute inset-x-0 top-0 z-10 bg-linear-to-b from-black/31 to-transparent pt-(--inset-top)">
        <div className="flex h-18 items-center justify-between px-4">
          <span className="pointer-events-auto -ml-2.5 size-11" />
          <output className="text-base tabular-nums">
            {index + 1}/{urls.length}
          </output>
          <button
            type="button"
            aria-label="关闭"
            className="pointer-events-auto -mr-2.5 flex size-11 items-center justify-center active:opacity-60"
            onClick={() => close()}
          >
            <Icon name="close" />
          </button>
        </div>
      </header>
    </div>
  )
}
