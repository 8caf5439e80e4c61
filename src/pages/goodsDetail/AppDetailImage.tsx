/*
 * Chooses which pictures describe the goods of the page and shows them in a block that the
 * operator can style.
 */
import { observer } from 'mobx-react-lite'
import { DetailImageBlock } from '#/rebate/goods/sections/DetailImageBlock.tsx'
import type { ComponentStyle } from '#/store/template.ts'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { parseHexColor } from '#/ui/style/colours.ts'
import { useDetailPage } from './DetailPageContext.ts'

interface ImageProperty {
  isExpanded?: boolean
  expandColor?: string
  style?: ComponentStyle
}

/** Other platforms have the main picture where the shop has none. */
const withoutStandIn = ['jd', 'pdd']

/** The pictures with which the shop describes the goods. */
export const AppDetailImage = observer(function AppDetailImage({ property }: { property: ImageProperty }) {
  const { isExpanded, expandColor, style } = property
  const { goods, platform, isLoaded } = useDetailPage()
  const { details = [], img } = goods
  // With no details and img 'a', a 'tb' page gets ['a'], while a 'jd' page gets the empty list and
  // shows nothing.
  const pictures = details.length > 0 || !img || withoutStandIn.includes(platform) ? details : [img]
  // Until the goods are loaded, empty details may just not have come yet, and the main picture
  // would stand in for them too early.
  if (!isLoaded || pictures.length === 0) return null
  return (
    <BuildDiyStyledContainer map={style}>
      <DetailImageBlock
        pictures={pictures}
        isExpanded={isExpanded}
        accent={expandColor ? parseHexColor(expandColor) : undefined}
      />
    </BuildDiyStyledContainer>
  )
})
