/*
 * Shows one article on a page of its own, looked up by the route's arguments. The load runs
 * through useLoadedValue, whose result feeds both the app bar and DataListView. Until an article
 * with a title has arrived, the bar shows the title from the arguments.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { RequestFailure } from '#/net/RequestFailure.ts'
import { type Article, contentService } from '#/services/ContentService.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { ArticleBody } from './ArticleBody.tsx'
import { ArticleProductCard } from './ArticleProductCard.tsx'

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

interface WantedArticle {
  id?: number
  title?: string
}

/** Finds an article by its id, or without one by its title. */
async function findArticle({ id, title = '' }: WantedArticle): Promise<Article> {
  // An id of 0 counts as missing, so { id: 0, title: '' } fails here before any request is made.
  if (!id && !title) throw new RequestFailure('缺少文章参数')
  // The id wins when both are given; the title is then used just for the error message below.
  const article = await contentService.fetchArticle(id ? { id } : { title })
  // Text or goods alone are enough for an article. A missing article fails the same test, because
  // both optional chains then give undefined.
  if (!article?.content && !article?.productList.length) throw new RequestFailure(`未找到文章：${title}`)
  return article
}
