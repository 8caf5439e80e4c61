/*
 * Shows the home template as a server page without a back arrow; when there is no template, empty
 * settings take its place.
 */
import { usePageState } from '#/navigator/usePageState.ts'
import { loadHomeTemplate } from '#/services/startData.ts'
import { DirPage } from './DirPage.tsx'
import { DirPageState } from './DirPageState.ts'

/** The home tab. */
export function CustomHomePage() {
  const state = usePageState(
    (closed) => new DirPageState(closed, { loadProperty: async () => (await loadHomeTemplate()) ?? {} }),
  )
  return <DirPage state={state} showBack={false} />
}
