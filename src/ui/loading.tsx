import type { Entry } from '#/navigator/Entry.ts'
import { navigatorContext, pushView } from '#/navigator/stack.ts'
import { useBackHandler } from '#/navigator/useEntry.ts'
import { Spinner } from './Spinner.tsx'

const layers = new WeakSet<Entry>()

/** Blocks the page while something is on its way. Close it with the handle, in a `finally`. */
export function showLoading(text = ''): { close(): void } {
  const layer = pushView(<LoadingDialog text={text} />, { seeThrough: true, leavesFocus: true })
  layers.add(layer)
  return { close: () => navigatorContext.close(layer) }
}

/** Closes the uppermost loading layer, whatever lies on it. */
export function hideLoading() {
  const layer = navigatorContext.open.findLast((entry) => layers.has(entry))
  if (layer) navigatorContext.close(layer)
}

/** A glow in the page's colour keeps text and ring readable on any page. */
function LoadingDialog({ text }: { text: string }) {
  useBackHandler(() => true)
  return (
    <div
      role="status"
      aria-label={text || '加载中'}
      className="flex h-full flex-col items-center justify-center gap-2.5 bg-[radial-gradient(circle_150px,var(--page)_45%,transparent)] transition-opacity delay-100 duration-200 starting:opacity-0"
    >
      <p className="min-h-5 text-base text-muted">{text}</p>
      <Spinner size={36} />
    </div>
  )
}
