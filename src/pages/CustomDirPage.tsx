import type { RouteArguments } from '#/navigator/Entry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { contentService } from '#/services/ContentService.ts'
import type { PageProperty } from '#/store/template.ts'
import { DirPage } from './DirPage.tsx'
import { DirPageState } from './DirPageState.ts'

/** A server page that a link or a tab names by its id. */
export function CustomDirPage({ args }: { args: RouteArguments }) {
  const state = usePageState(
    (closed) =>
      new DirPageState(closed, {
        loadProperty: () => loadDirPagePropertyById(args.id as string | number),
        keyword: firstText(args.keyword, args.itemName, args.item_title, args.originContent),
      }),
  )
  return <DirPage state={state} showBack={args.showArrowBack !== false} />
}

async function loadDirPagePropertyById(id: string | number): Promise<PageProperty | null> {
  const page = await contentService.fetchDiyPage(null, id)
  return page && (page.property ?? {})
}

function firstText(...values: unknown[]): string {
  return String(values.find((value) => value !== undefined && value !== null) ?? '')
}
