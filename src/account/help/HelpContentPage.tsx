/*
 * Shows the questions and answers of one help topic. The route's key picks the entries from
 * helpFaqTable, and each becomes a numbered HelpEntryCard, with {appName} in its answer replaced
 * by the name from the config.
 */
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { EmptyStateView } from '#/ui/list/EmptyStateView.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { HelpEntryCard } from './HelpEntryCard.tsx'
import { helpFaqTable } from './helpFaqTable.ts'

/** The questions of one topic. */
export function HelpContentPage({ args: { key, title } }: { args: ArgumentsOf<'/helpContentPage'> }) {
  const { appName } = appGlobals.config.appInfo
  // A key without an entry in the table gives undefined and leads to the EmptyStateView below.
  const entries = helpFaqTable[key]
  return (
    <PageFrame topBar={<BuildAppBar title={title} />}>
      {entries ? (
        <ol className="h-full space-y-2 overflow-y-auto p-3 pb-[calc(var(--inset-bottom)+12px)]">
          {entries.map((entry, index) => (
            <HelpEntryCard
              key={entry.title}
              number={index + 1}
              question={entry.title}
              answer={entry.content.replaceAll('{appName}', appName)}
            />
          ))}
        </ol>
      ) : (
        <EmptyStateView />
      )}
    </PageFrame>
  )
}
