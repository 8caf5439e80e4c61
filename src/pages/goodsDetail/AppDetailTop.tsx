/*
 * Turns the category and rank of the page's goods into a ribbon that opens the rankings when
 * tapped.
 */
import { observer } from 'mobx-react-lite'
import { pushNamedRoute } from '#/navigator/stack.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { useDetailPage } from './DetailPageContext.ts'

/** Which place the goods have among those of their category. It leads to the rankings. */
export const AppDetailTop = observer(function AppDetailTop({
  property,
}: {
  property: { style?: ComponentStyle }
}) {
  const { cateName, cateRank } = useDetailPage().goods
  if (!cateName) return null
  // The rank is a text, so '0' has to be compared: by itself it would count as true. A missing,
  // empty or '0' rank is shown as 1, while '7' stays '7'.
  const rank = cateRank && cateRank !== '0' ? cateRank : '1'
  // The dark theme colour follows the spread and so wins over the operator's. The pieces of the
  // line are flex items, which would lose the blanks around the rank without whitespace-pre; the
  // category name alone is cut when space is short.
  return (
    <BuildDiyStyledContainer
      map={{ ...property.style, darkBgColorTheme: '#f7f3db' }}
      onTap={() => pushNamedRoute('/listRanking', { showArrowBack: true })}
    >
      <div className="flex items-center gap-2 text-[#b08e55] text-xs">
        <AssetPicture name="mall/top-ribbon.png" width={54} height={18} />
        <p className="flex min-w-0 flex-1 whitespace-pre">
          <span className="truncate">{cateName}</span>
          热销排行榜第<b className="text-main"> {rank} </b>名
        </p>
        <span className="flex shrink-0 items-center rounded-full border border-current pl-2 text-[10px]">
          查看
          <Icon name="chevronRight" size={16} />
        </span>
      </div>
    </BuildDiyStyledContainer>
  )
})
