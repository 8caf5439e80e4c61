/*
 * Places an article inside a server page. The property serves twice: its id selects the article,
 * and as a whole it is the link that a tap on the text opens. Each product card leads to its own
 * detail page instead.
 */
import { type LinkItem, openDiyLinkWithLogin } from '#/actions/links/openDiyLink.ts'
import { BuildGoodsCardType4 } from '#/rebate/cards/rows/standardGoodsCards.tsx'
import { contentService } from '#/services/ContentService.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { ContainerTransformLink } from '#/ui/ContainerTransformLink.tsx'
import { goodsDetailPageFor } from '#/ui/page/goodsDetailRoute.ts'
import { useComponentData } from '../useComponentData.ts'
import { ArticleBody } from './ArticleBody.tsx'

interface ArticleProperty extends LinkItem {
  id?: number
  style?: ComponentStyle
}

/** An article as a part of a server page. */
export function BuildPromotionArticle({ property }: { property: ArticleProperty }) {
  const article = useComponentData(() => contentService.fetchArticle({ id: property.id }))
  // Covers loading and failure as well as an article with neither text nor goods, so the block
  // takes no room until there is something to show.
  if (!article?.content && !article?.productList.length) return null
  return (
    <ArticleBody
      article={article}
      style={property.style}
      onTap={() => openDiyLinkWithLogin(property)}
      card={(goods) => (
        <ContainerTransformLink
          to={() => goodsDetailPageFor(0, goods)}
          className="mb-1.5 overflow-hidden rounded-lg"
        >
          <BuildGoodsCardType4 item={goods} />
        </ContainerTransformLink>
      )}
    />
  )
}
