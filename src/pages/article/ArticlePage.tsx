import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { ArticleBody } from './ArticleBody.tsx'
import { ArticleProductCard } from './ArticleProductCard.tsx'
import { findArticle } from './findArticle.ts'

export const ArticlePage = observer(function ArticlePage({ args }: { args: ArgumentsOf<'/articlePage'> }) {
  const article = useLoadedValue(() => findArticle(args))
  return (
    <PageFrame
      topBar={<BuildAppBar title={article.value?.title || args.title} />}
      backgroundColor="var(--surface)"
    >
      <DataListView
        controller={article}
        loadingCentred
        contentBuilder={(found) => (
          <div className="h-full overflow-y-auto px-4 pt-3 pb-[calc(var(--inset-bottom)+12px)]">
            <ArticleBody article={found} card={(goods) => <ArticleProductCard goods={goods} />} />
          </div>
        )}
      />
    </PageFrame>
  )
})
