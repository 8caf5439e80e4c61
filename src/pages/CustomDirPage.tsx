import type { RouteArguments } from '#/navigator/Entry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { contentService } from '#/services/ContentService.ts'
import { DirPage } from './DirPage.tsx'
import { DirPageState } from './DirPageState.ts'

/** A server page that a link or a tab names by its id. */
export function CustomDirPage({ args }: { args: RouteArguments }) {
  const state = usePageState(
    (closed) =>
      new DirPageState(closed, {
        loadProperty: () => contentService.fetchDiyPage(null, args.id as string | number),
        keyword: firstText(args.keyword, args.itemName, args.item_title, args.originContent),
      }),
  )
  return <DirPage state={state} showBack={args.showArrowBack !== false} />
}

function firstText(...values: unknown[]): string {
  return String(values.find((value) => value !== undefined && value !== null) ?? '')
}
