import { needsNewerVersion } from '#/store/template.ts'
import { PageNotice } from '#/ui/list/PageNotice.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'

/** For a tab whose page only a newer version has. */
export function UnknownPage() {
  return (
    <PageFrame>
      <PageNotice message={needsNewerVersion} />
    </PageFrame>
  )
}
