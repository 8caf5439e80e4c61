import { Fragment, type ReactNode } from 'react'
import type { Article } from '#/services/ContentService.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { BuildHtmlBlock } from '#/ui/BuildHtmlBlock.tsx'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
import { placeArticleGoods } from './placeArticleGoods.ts'

interface ArticleBodyProps {
  article: Article
  /** Shows goods, in the text and below it. */
  card: (goods: RebateGoodsItem) => ReactNode
  /** The frame of the text. */
  style?: ComponentStyle
  onTap?: () => void
}

/** The text of an article with goods in it, and the rest of its goods below. */
export function ArticleBody({ article, card, ...text }: ArticleBodyProps) {
  const { marginLeft, marginRight } = text.style ?? {}
  const goods = article.productList
  const { html, rest } = placeArticleGoods(article.content, goods.length)
  const cardAt = (place: number) => goods[place] && card(goods[place])
  return (
    <>
      <BuildHtmlBlock {...text} html={html} card={cardAt} />
      <div style={{ marginLeft: toDoubleOr(marginLeft), marginRight: toDoubleOr(marginRight) }}>
        {rest.length > 1 && <h2 className="pt-2 pr-3 pb-3 pl-1 font-semibold">相关推荐</h2>}
        {rest.map((place) => (
          <Fragment key={place}>{cardAt(place)}</Fragment>
        ))}
      </div>
    </>
  )
}
