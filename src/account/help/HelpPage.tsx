/*
 * Lists the help topics in a grid that a search box narrows while the user types. The typed text
 * is the one state, and each render filters helpCategories by it, so there is no second list to
 * keep in step. A topic's key does two jobs: it looks up the number of questions in helpFaqTable,
 * and it goes with the title to the page that a tap opens.
 */
import { useState } from 'react'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { BuildInputField } from '#/ui/form/BuildInputField.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { IconPatch } from '#/ui/icons/IconPatch.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { helpCategories } from './helpCategories.ts'
import { helpFaqTable } from './helpFaqTable.ts'

export function HelpPage() {
  // With the empty text all topics show, because includes('') is true for every title. Typing 关于
  // leaves the five titles that contain it, and a text that no title contains leaves an empty
  // grid. Titles alone are searched, not the questions behind them.
  const [query, setQuery] = useState('')
  return (
    <PageFrame topBar={<BuildAppBar title="常见问题" />}>
      <div className="h-full overflow-y-auto px-3 pb-[calc(var(--inset-bottom)+12px)]">
        <div className="my-2 flex h-10 items-center rounded-full bg-surface pl-3">
          <Icon name="search" size={20} className="mr-2 shrink-0 text-muted" />
          <BuildInputField value={query} hint="搜索常见问题..." onChange={setQuery} height={40} />
          {query && (
            <button
              type="button"
              aria-label="清空"
              className="h-full px-3 text-muted"
              onClick={() => setQuery('')}
            >
              <Icon name="close" size={18} />
            </button>
          )}
        </div>
        <ul className="mt-4 grid grid-cols-2 gap-2.5">
          {helpCategories
            .filter(({ title }) => title.includes(query))
            .map(({ key, title, ...look }) => (
              <li key={key}>
                <button
                  type="button"
                  className="w-full rounded-xl bg-surface p-4 text-left active:brightness-97"
                  onClick={() => pushNamedRoute('/helpContentPage', { key, title })}
                >
                  <span className="flex items-center gap-2.5">
                    <IconPatch {...look} className="size-9 rounded-full" />
                    <span className="truncate font-semibold">{title}</span>
                  </span>
                  <span className="mt-2.5 block text-muted text-xs">
                    {helpFaqTable[key]?.length ?? 0}个问题
                  </span>
                </button>
              </li>
            ))}
        </ul>
      </div>
    </PageFrame>
  )
}
