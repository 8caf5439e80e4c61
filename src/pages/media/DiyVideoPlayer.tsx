import { useRef, useState } from 'react'
import { isNotBlank } from '#/net/format.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { Spinner } from '#/ui/Spinner.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'

interface VideoProperty {
  videoUrl?: string
  autoplay?: boolean
  /** The height holds until the video has told its own. */
  style?: ComponentStyle & { height?: number }
}

export function DiyVideoPlayer({ property }: { property: VideoProperty }) {
  const { videoUrl, autoplay = false, style = {} } = property
  const video = useRef<HTMLVideoElement>(null)
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>(
    isNotBlank(videoUrl) ? 'loading' : 'failed',
  )
  const [isPlaying, setPlaying] = useState(false)
  const [progress, setProgress] = useState(0)

  function toggleVideoPlayback() {
    if (video.current?.paused) void video.current.play()
    else video.current?.pause()
  }

  return (
    <BuildDiyStyledContainer map={style}>
      <div
        className="relative bg-black/80"
        style={{ minHeight: state === 'ready' ? undefined : (style.height ?? 300) }}
      >
        {state !== 'failed' && (
          // biome-ignore lint/a11y/useMediaCaption: the operator's videos come without captions
          <video
            ref={video}
            src={videoUrl}
            autoPlay={autoplay}
            playsInline
            className="block w-full"
            onLoadedData={() => setState('ready')}
            onError={() => setState('failed')}
            onPlay={() => setPlaying(true)}
            onPause={() => setPlaying(false)}
            onTimeUpdate={({ currentTarget: { currentTime, duration } }) =>
              setProgress(currentTime / duration || 0)
            }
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
            <input
              type="range"
              aria-label="播放进度"
              min={0}
              max={1}
              step={0.001}
              value={progress}
              className="absolute inset-x-0 bottom-0 h-4 w-full accent-main"
              onChange={({ target }) => {
                if (video.current) video.current.currentTime = Number(target.value) * video.current.duration
              }}
            />
          </>
        ) : (
          <div className="absolute inset-0 grid place-items-center text-white/60">
            {state === 'failed' ? <Icon name="videoOff" size={48} /> : <Spinner colour="#fff" />}
          </div>
        )}
      </div>
    </BuildDiyStyledContainer>
  )
}
