import type { ArgumentsOf } from '#/navigator/routes.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { searchedWord } from '#/rebate/search/searchedWord.ts'
import { contentService } from '#/services/ContentService.ts'
import { DirPage } from './DirPage.tsx'
import { DirPageState } from './DirPageState.ts'

/** A server page that a link or a tab names by its id. */
export function CustomDirPage({ args }: { args: ArgumentsOf<'/customDirPage'> }) {
  const state = usePageState(
    (closed) =>
      new DirPageState(closed, {
        loadProperty: () => contentService.fetchDiyPage(null, args.id),
        pageProperty: args.pageProperty,
        keyword: searchedWord(args),
      }),
  )
  return <DirPage state={state} showBack={args.showArrowBack !== false} />
}
