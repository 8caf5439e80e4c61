import type { RouteArguments } from '#/navigator/Entry.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { MagicCube } from './MagicCube.tsx'

/** A page of its own for a cube, whose settings are the arguments. */
export function MagicCubePage({ args }: { args: RouteArguments }) {
  return (
    <PageFrame topBar={<BuildAppBar />}>
      <div className="h-full overflow-y-auto">
        <MagicCube property={args} />
      </div>
    </PageFrame>
  )
}
