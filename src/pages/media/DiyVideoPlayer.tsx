/*
 * Plays one video from the template, with a button over the whole picture and a progress bar.
 * `state` decides what is drawn: a spinner, the video with its controls, or a sign of failure.
 * Playing and progress are taken from the element's own events, so the controls also follow a
 * video that was started or paused by scrolling.
 */
import { type SyntheticEvent, useEffect, useRef, useState } from 'react'
import { isNotBlank } from '#/lib/texts.ts'
import { appLog } from '#/net/appLog.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { Spinner } from '#/ui/Spinner.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
import { VideoProgress } from './VideoProgress.tsx'

interface VideoProperty {
  videoUrl?: string
  autoplay?: boolean
  /** The height holds until that of the video is known. */
  style?: ComponentStyle & { height?: number }
}

/** A video: a tap lets it play or pause. */
export function DiyVideoPlayer({ property }: { property: VideoProperty }) {
  const { videoUrl, autoplay = false, style = {} } = property
  const video = useRef<HTMLVideoElement>(null)
  // Without an address no video element is made at all, and the sign of failure shows from the
  // start.
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>(
    isNotBlank(videoUrl) ? 'loading' : 'failed',
  )
  const [isPlaying, setPlaying] = useState(false)
  // Both are shares of the duration, from 0 to 1.
  const [progress, setProgress] = useState({ played: 0, loaded: 0 })

  // A video may load before the page that it is on shows; its event is lost then.
  useEffect(() => {
    if (!video.current) return
    const { readyState, error, paused } = video.current
    if (readyState >= HTMLMediaElement.HAVE_CURRENT_DATA) setState('ready')
    // Comes after the check for data, so that an error wins when both hold.
    if (error) setState('failed')
    setPlaying(!paused)
  }, [])

  // Out of sight it rests, also on a page that is still coming in. Only what plays by itself goes on by itself.
  useEffect(() => {
    // Whether the next entry into sight starts the video. It is used up on entry and renewed only
    // when leaving interrupts a playing video, so one that the user paused stays paused on return.
    // A video without `autoplay` that was started by a tap is paused out of sight and waits for
    // another tap.
    let startsInSight = autoplay
    const watch = new IntersectionObserver((changes) => {
      if (!video.current) return
      // Several changes may arrive in one call; the last is the newest.
      if (changes.at(-1)?.isIntersecting) {
        if (startsInSight) play(video.current)
        startsInSight = false
      } else if (!video.current.paused) {
        startsInSight = autoplay
        video.current.pause()
      }
    })
    // The video itself has no place until it has loaded.
    const frame = video.current?.parentElement
    if (frame) watch.observe(frame)
    return () => watch.disconnect()
  }, [autoplay])

  function toggleVideoPlayback() {
    if (video.current?.paused) play(video.current)
    else video.current?.pause()
  }

  function follow({ currentTarget: { currentTime, buffered, duration } }: SyntheticEvent<HTMLVideoElement>) {
    // The end of the last buffered range, even if there are gaps before it.
    const loadedTime = buffered.length > 0 ? buffered.end(buffered.length - 1) : 0
    // Until the duration is known it is NaN, and `|| 0` turns the quotient into 0. At 30 of 120
    // seconds with 60 loaded, this gives 0.25 and 0.5.
    setProgress({ played: currentTime / duration || 0, loaded: loadedTime / duration || 0 })
  }

  // Takes a share as `follow` gives it: 0.25 of 120 seconds goes to second 30.
  function seek(position: number) {
    if (video.current) video.current.currentTime = position * video.current.duration
  }

  function fail({ currentTarget }: SyntheticEvent<HTMLVideoElement>) {
    appLog('VideoPlayer init error:', currentTarget.error?.message)
    setState('failed')
  }

  return (
    <BuildDiyStyledContainer map={style}>
      <div
        className="relative bg-fill"
        style={{ height: state === 'ready' ? undefined : toDoubleOr(style.height, 300) }}
      >
        {state !== 'failed' && (
          // biome-ignore lint/a11y/useMediaCaption: the operator's videos come without captions
          <video
            ref={video}
            src={videoUrl}
            playsInline
            className={state === 'ready' ? 'block w-full' : 'hidden'}
            onLoadedData={() => setState('ready')}
            onError={fail}
            onPlay={() => setPlaying(true)}
            onPause={() => setPlaying(false)}
            onTimeUpdate={follow}
            onProgress={follow}
          />
        )}
        {state === 'ready' ? (
          <>
            <button
              type="button"
              aria-label={isPlaying ? '暂停' : '播放'}
              className="absolute inset-0 grid place-items-center text-white/70"
              onClick={toggleVideoPlayback}
            >
              <Icon
                name="play"
                size={64}
                className={`transition-opacity duration-300 ${isPlaying ? 'opacity-0' : ''}`}
              />
            </button>
            <VideoProgress {...progress} onSeek={seek} />
          </>
        ) : (
          <div className="absolute inset-0 grid place-items-center text-muted">
            {state === 'loading' && <Spinner />}
            {state === 'failed' && (
              <span role="img" aria-label="视频无法播放">
                <Icon name="videoOff" size={48} />
              </span>
            )}
          </div>
        )}
      </div>
    </BuildDiyStyledContainer>
  )
}

/**
 * `play()` returns a promise that rejects when, for example, the browser refuses to start without
 * a tap. That is only logged: the state stays "ready", and the button can try again.
 */
const play = (video: HTMLVideoElement) => video.play().catch((error) => appLog('VideoPlayer', error))
