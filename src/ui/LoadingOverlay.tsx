import { Spinner } from './Spinner.tsx'
import type { Colour } from './style/colours.ts'

/** Fills the place of a page, or of a part of it, whose first data are on their way. */
export function LoadingOverlay({ color, radius = 18 }: { color?: Colour; radius?: number }) {
  return (
    <div role="status" aria-label="加载中" className="grid size-full place-items-center">
      <Spinner size={radius * 2} colour={color} />
    </div>
  )
}
