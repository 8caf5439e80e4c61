import type { ArgumentsOf } from '#/navigator/routes.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { contentService } from '#/services/ContentService.ts'
import { DirPage } from './DirPage.tsx'
import { DirPageState } from './DirPageState.ts'

/** A server page that a link or a tab names by its id. */
export function CustomDirPage({ args }: { args: ArgumentsOf<'/customDirPage'> }) {
  const state = usePageState(
    (closed) =>
      new DirPageState(closed, {
        loadProperty: () => contentService.fetchDiyPage(null, args.id),
        keyword: args.keyword ?? args.itemName ?? args.item_title ?? args.originContent,
      }),
  )
  return <DirPage state={state} showBack={args.showArrowBack !== false} />
}
