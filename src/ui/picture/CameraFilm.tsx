import { type RefObject, useEffect } from 'react'

interface CameraFilmProps {
  camera: MediaStream
  ref: RefObject<HTMLVideoElement | null>
}

/** What a camera sees. It fills its parent. */
export function CameraFilm({ camera, ref }: CameraFilmProps) {
  useEffect(() => {
    if (ref.current) ref.current.srcObject = camera
  }, [camera, ref])
  return <video ref={ref} autoPlay muted playsInline className="size-full object-cover" />
}
