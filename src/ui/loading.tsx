import type { Entry } from '#/navigator/Entry.ts'
import { navigatorContext, pushView } from '#/navigator/stack.ts'
import { useBackHandler } from '#/navigator/useEntry.ts'
import { Spinner } from './Spinner.tsx'

const layers: Entry[] = []

/** Blocks the page while something is on its way. Close it with the handle, in a `finally`. */
export function showLoading(text = ''): { close(): void } {
  const entry = pushView(<LoadingDialog text={text} />, { seeThrough: true })
  layers.push(entry)
  return { close: () => closeLayer(entry) }
}

/** Closes the uppermost loading layer, whatever lies on it. */
export function hideLoading() {
  const entry = layers.at(-1)
  if (entry) closeLayer(entry)
}

/** Runs an action behind the loading layer. */
export async function whileLoading<Result>(action: () => Promise<Result>, text?: string): Promise<Result> {
  const layer = showLoading(text)
  try {
    return await action()
  } finally {
    layer.close()
  }
}

function closeLayer(entry: Entry) {
  const index = layers.indexOf(entry)
  if (index < 0) return
  layers.splice(index, 1)
  navigatorContext.close(entry)
}

function LoadingDialog({ text }: { text: string }) {
  useBackHandler(() => true)
  return (
    <div
      role="status"
      aria-label={text || '加载中'}
      className="flex h-full flex-col items-center justify-center gap-2.5"
    >
      <p className="min-h-5 text-base text-muted">{text}</p>
      <Spinner size={36} />
    </div>
  )
}
