/*
 * Shows a short notice and the given name in the middle of a page, and leaves out the app bar when
 * it is embedded in another.
 */
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'

/** Stands in for the pages that are still to come. */
export function LaterPage({ name, embedded }: { name: string; embedded: boolean }) {
  return (
    <PageFrame topBar={embedded ? undefined : <BuildAppBar />}>
      <div className="flex h-full flex-col items-center justify-center gap-2 pb-14 text-muted">
        <p className="text-base text-text">这个页面还在路上</p>
        <code className="text-sm">{name}</code>
      </div>
    </PageFrame>
  )
}
