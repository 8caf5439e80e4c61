import { useClose } from '#/navigator/useEntry.ts'

/** Dims the page behind a dialog and takes its taps. */
export function Barrier({ dismissible }: { dismissible: boolean }) {
  const close = useClose()
  return (
    <button
      type="button"
      aria-hidden="true"
      tabIndex={-1}
      className="absolute inset-0 cursor-default bg-black/54 transition-opacity duration-200 starting:opacity-0"
      onClick={() => dismissible && close()}
    />
  )
}
