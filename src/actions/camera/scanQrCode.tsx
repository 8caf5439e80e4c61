/*
 * Pushes a page with the camera's picture and answers the text of the first code read from it. The
 * page's state holds the stream; once there is one, the scanner reads the running film at a fixed
 * interval. The first text found closes the page with that text, which settles the promise of the
 * caller.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useEffectEvent, useRef } from 'react'
import { pushView } from '#/navigator/stack.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { CameraFilm } from '#/ui/picture/CameraFilm.tsx'
import { CameraState } from './CameraState.ts'
import { readQrCode } from './readQrCode.ts'

/** Opens the camera, and answers the text of the first QR code that it sees; nothing when the user leaves. */
export function scanQrCode(): Promise<string | undefined> {
  return pushView<string>(<ScanPage />).closed
}

const ScanPage = observer(function ScanPage() {
  const close = useClose()
  const state = usePageState((closed) => new CameraState(closed, '扫描二维码'))
  return (
    <PageFrame backgroundColor="#000000" statusBarIconBrightness="light">
      {state.camera && <Scanner camera={state.camera} onFound={close} />}
      {state.isMissing && <p className="grid h-full place-items-center text-base text-white">相机无法打开</p>}
      <div className="absolute inset-x-0 top-0">
        <BuildAppBar title="扫一扫" color="white" />
      </div>
    </PageFrame>
  )
})

interface ScannerProps {
  camera: MediaStream
  onFound: (text: string) => void
}

/**
 * Milliseconds between two readings, so at most five a second.
 */
const pause = 200

function Scanner({ camera, onFound }: ScannerProps) {
  const film = useRef<HTMLVideoElement>(null)
  // The timer is set up once, yet calls the `onFound` of the latest render through this.
  const tell = useEffectEvent(onFound)
  useEffect(() => {
    const timer = setInterval(() => {
      // null before the film is mounted and "" without a code both wait for the next tick.
      const text = film.current && readQrCode(film.current)
      if (!text) return
      // Stops before telling, so that no later tick reports a second code while the page closes.
      clearInterval(timer)
      tell(text)
    }, pause)
    return () => clearInterval(timer)
  }, [])
  return (
    <div className="relative h-full overflow-hidden">
      <CameraFilm camera={camera} ref={film} />
      <div className="absolute inset-0 m-auto size-60 rounded-2xl border-2 border-white shadow-[0_0_0_100vmax_rgb(0_0_0/50%)]" />
    </div>
  )
}
