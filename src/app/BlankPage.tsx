import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'

/** An empty page, for a link of the operator that leads nowhere yet. */
export function BlankPage() {
  return <PageFrame topBar={<BuildAppBar />}>{null}</PageFrame>
}
