import { lazy, Suspense } from 'react'
import { type LinkItem, openDiyLinkWithLogin } from '#/actions/links/openDiyLink.ts'
import { BuildGoodsCardType4 } from '#/rebate/cards/standardGoodsCards.tsx'
import { contentService } from '#/services/ContentService.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { ContainerTransformLink } from '#/ui/ContainerTransformLink.tsx'
import { goodsDetailPageFor } from '#/ui/page/goodsDetailRoute.ts'
import { useComponentData } from '../useComponentData.ts'
import { placeArticleGoods } from './placeArticleGoods.ts'

const BuildHtmlBlock = lazy(() => import('#/ui/BuildHtmlBlock.tsx'))

interface ArticleProperty extends LinkItem {
  id?: number
  style?: ComponentStyle
}

/** An article with goods in its text, and the rest of its goods below. */
export function BuildPromotionArticle({ property }: { property: ArticleProperty }) {
  const article = useComponentData(() => contentService.fetchArticle({ id: property.id }))
  const { content = '', productList: goods = [] } = article ?? {}
  if (!content && goods.length === 0) return null
  const { html, rest } = placeArticleGoods(content, goods.length)
  return (
    <>
      <Suspense>
        <BuildHtmlBlock
          html={html}
          style={property.style}
          onTap={() => openDiyLinkWithLogin(property)}
          card={(place) => <ArticleCard goods={goods[place]} />}
        />
      </Suspense>
      {rest.length > 1 && <h2 className="pt-2 pr-3 pb-3 pl-1 font-semibold">相关推荐</h2>}
      {rest.map((place) => (
        <ArticleCard key={place} goods={goods[place]} />
      ))}
    </>
  )
}

function ArticleCard({ goods }: { goods: RebateGoodsItem | undefined }) {
  if (!goods) return null
  const item = goods.platform === 'mall' ? { ...goods, id: goods.id ?? goods.goodsId } : goods
  return (
    <ContainerTransformLink
      to={() => goodsDetailPageFor(0, item)}
      className="mb-1.5 overflow-hidden rounded-lg"
    >
      <BuildGoodsCardType4 item={item} />
    </ContainerTransformLink>
  )
}
