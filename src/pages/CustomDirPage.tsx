import type { ArgumentsOf } from '#/navigator/routes.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { searchedWord } from '#/rebate/search/searchedWord.ts'
import { contentService } from '#/services/ContentService.ts'
import { componentViews } from './components.tsx'
import { DirPage } from './DirPage.tsx'
import { DirPageState } from './DirPageState.ts'
import { readPageLayout } from './pageLayout.ts'

/** A server page that a link or a tab names by its id. */
export function CustomDirPage({ args }: { args: ArgumentsOf<'/customDirPage'> }) {
  const state = usePageState(
    (closed) =>
      new DirPageState(closed, {
        loadProperty: () => loadWithCode(args.id),
        pageProperty: () => args.pageProperty,
        keyword: searchedWord(args),
      }),
  )
  return <DirPage state={state} showBack={args.showArrowBack !== false} />
}

/** Without their code, the components of the page could not keep the room of what they load. */
async function loadWithCode(id: ArgumentsOf<'/customDirPage'>['id']) {
  const property = await contentService.fetchDiyPage(null, id)
  const { body } = readPageLayout(property, componentViews)
  await Promise.allSettled(body.map((component) => componentViews[component.id ?? '']?.preload?.()))
  return property
}
