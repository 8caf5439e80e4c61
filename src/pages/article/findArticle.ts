import { RequestFailure } from '#/net/RequestFailure.ts'
import { type Article, contentService } from '#/services/ContentService.ts'

interface WantedArticle {
  id?: number
  title?: string
}

/** Finds an article by its id, or without one by its title. */
export async function findArticle({ id, title = '' }: WantedArticle): Promise<Article> {
  if (!id && !title) throw new RequestFailure('缺少文章参数')
  const article = await contentService.fetchArticle(id ? { id } : { title })
  if (!article?.content && !article?.productList.length) throw new RequestFailure(`未找到文章：${title}`)
  return article
}
