interface VideoProgressProps {
  /** From 0 to 1. */
  played: number
  loaded: number
  onSeek: (position: number) => void
}

/** How far a video has played and loaded; a finger on it goes elsewhere in the video. */
export function VideoProgress({ played, loaded, onSeek }: VideoProgressProps) {
  const percent = (part: number) => `${part * 100}%`
  return (
    <input
      type="range"
      aria-label="播放进度"
      max={1}
      step="any"
      value={played}
      className="absolute inset-x-0 bottom-0 h-4 w-full appearance-none bg-clip-content pt-[11px] [&::-webkit-slider-thumb]:appearance-none"
      style={{
        backgroundImage: `linear-gradient(90deg, orange ${percent(played)}, #ffffff4d 0 ${percent(loaded)}, #ffffff1f 0)`,
      }}
      onChange={({ target }) => onSeek(Number(target.value))}
    />
  )
}
