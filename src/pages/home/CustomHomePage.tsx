import { usePageState } from '#/navigator/usePageState.ts'
import { loadHomeTemplate } from '#/services/startData.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { DirPage } from '../DirPage.tsx'
import { DirPageState } from '../DirPageState.ts'
import { BuildActivityIcons } from './BuildActivityIcons.tsx'
import { HomeTabState } from './HomeTabState.ts'

/** The home tab: the server's home page, with activities that float over it. */
export function CustomHomePage() {
  const home = usePageState((closed) => new HomeTabState(closed))
  const page = usePageState(
    (closed) =>
      new DirPageState(closed, {
        pageProperty: appGlobals.template.home,
        loadProperty: loadHomeTemplate,
        onRefresh: () => home.start(),
      }),
  )
  return (
    <DirPage state={page} showBack={false}>
      <BuildActivityIcons state={home} />
    </DirPage>
  )
}
