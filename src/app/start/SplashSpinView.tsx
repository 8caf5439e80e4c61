/** Counts the last second of the start picture down. A tap opens the index page at once. */
export function SplashSpinView({ secondsLeft, onTap }: { secondsLeft: number; onTap: () => void }) {
  return (
    <button
      type="button"
      aria-label="跳过"
      onClick={onTap}
      className="absolute top-[25px] right-[25px] mt-[max(20px,var(--inset-top))] flex size-[50px] items-center justify-center rounded-full bg-main/10 text-base text-main"
    >
      {secondsLeft}s
      <svg viewBox="0 0 50 50" aria-hidden="true" className="absolute inset-0 fill-none stroke-main">
        <circle
          cx="25"
          cy="25"
          r="24"
          pathLength="1"
          strokeWidth="2"
          strokeDasharray="1"
          className="transition-[stroke-dashoffset] duration-1000 ease-linear starting:[stroke-dashoffset:1]"
        />
      </svg>
    </button>
  )
}
