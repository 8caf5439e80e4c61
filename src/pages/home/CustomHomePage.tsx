/*
 * Joins two states on the home tab: one for the server's page, one for the activities above it. A
 * pull renews both.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { useTabShown } from '#/navigator/tabPlace.tsx'
import { useEntry } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { askForNewerTemplate, loadTemplatePage, templatePage } from '#/services/startData.ts'
import { useNewDay } from '#/ui/useNewDay.ts'
import { DirPage } from '../DirPage.tsx'
import { DirPageState } from '../DirPageState.ts'
import { BuildActivityIcons } from './BuildActivityIcons.tsx'
import { HomeTabState } from './HomeTabState.ts'

/** The home tab: the server's home page, with activities that float over it. */
export const CustomHomePage = observer(function CustomHomePage() {
  const entry = useEntry()
  // The entry lets the state see whether this page is on top, as popups wait for that.
  const home = usePageState((closed) => new HomeTabState(closed, entry))
  const isTabShown = useTabShown()
  // Popups that open by themselves also wait for the tab to be shown. The state can't read the
  // hook, so the value is copied to it after rendering.
  useEffect(() => {
    home.isTabShown = isTabShown
  }, [home, isTabShown])
  const page = usePageState(
    (closed) =>
      new DirPageState(closed, {
        pageProperty: () => templatePage('home'),
        loadProperty: () => loadTemplatePage('home'),
        onRefresh: () => {
          // Starting again aborts the signal of the round before, so that its retries don't run
          // beside the new ones.
          home.start()
          askForNewerTemplate()
        },
      }),
  )
  useNewDay(askForNewerTemplate)
  return (
    <DirPage state={page} showBack={false}>
      <BuildActivityIcons state={home} isAboveButton={Boolean(page.layout?.floatingButton)} />
    </DirPage>
  )
})
