/*
 * Shows a live camera stream and cuts the part inside the dotted frame out of the current video
 * image. The stream belongs to the caller, which also has to stop it; this component only displays
 * it and hands over a PNG.
 */
import { useEffect, useRef } from 'react'
import { drawPart } from '#/lib/drawPart.ts'
import { areaInFrame } from './areaInFrame.ts'

interface IdCardCameraProps {
  camera: MediaStream
  /** Gets what lies in the frame. */
  onCapture: (picture: Blob) => void
}

/** What the camera sees, with a frame for the card. */
export function IdCardCamera({ camera, onCapture }: IdCardCameraProps) {
  const video = useRef<HTMLVideoElement>(null)
  const frame = useRef<HTMLDivElement>(null)

  useEffect(() => {
    // A stream can't be given as src in the markup, so it is set on the element, and again
    // whenever another stream comes in.
    if (video.current) video.current.srcObject = camera
  }, [camera])

  async function capture() {
    // The width is 0 until the video's metadata has loaded. A tap before that does nothing, as
    // areaInFrame would divide by zero.
    if (!video.current?.videoWidth || !frame.current) return
    const { videoWidth, videoHeight } = video.current
    // Both rectangles are measured against the viewport, so their difference is the frame's place
    // within the video. The calculation relies on the object-cover of the video element.
    const area = areaInFrame(
      { width: videoWidth, height: videoHeight },
      video.current.getBoundingClientRect(),
      frame.current.getBoundingClientRect(),
    )
    onCapture(await drawPart(video.current, area, { type: 'image/png' }))
  }

  return (
    <div className="relative h-full overflow-hidden">
      <video ref={video} autoPlay muted playsInline className="size-full object-cover" />
      <div className="absolute inset-0 flex flex-col items-center justify-center gap-6 text-white">
        <p className="relative z-10 font-semibold text-lg">请将身份证置于虚线框内</p>
        <div
          ref={frame}
          className="h-[210px] w-[300px] rounded-lg border-2 border-white border-dotted shadow-[0_0_0_100vmax_rgb(0_0_0/50%)]"
        />
        <button
          type="button"
          aria-label="拍照"
          className="relative z-10 size-18 rounded-full border-4 border-white bg-white/40 active:bg-white"
          onClick={capture}
        />
      </div>
    </div>
  )
}
