/*
 * Shows the seller in one of two forms: a styled part for second-hand goods, or a shop block
 * chosen by platform. Goods without a shop name show neither.
 */
import { observer } from 'mobx-react-lite'
import type { ComponentProps } from 'react'
import { ShopPart } from '#/rebate/cards/styled/factParts.tsx'
import { BuildDetailShopBlock } from '#/rebate/goods/sections/BuildDetailShopBlock.tsx'
import { laidOutShops } from '#/rebate/goods/sections/detailShops.ts'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { useDetailPage } from './DetailPageContext.ts'

/** How the name of somebody who sells second-hand goods looks. */
type ShopProperty = ComponentProps<typeof ShopPart>['part']

/** These shops stand on the theme's own background. */
const onThemeBackground = ['tb', 'jd', 'pdd']

/** Who sells the goods. */
export const AppDetailShop = observer(function AppDetailShop({ property }: { property: ShopProperty }) {
  const { goods, platform, actions } = useDetailPage()
  if (!goods.shopName) return null
  // Here the whole property styles the part; further down just its style is used, for the
  // container.
  if (platform === 'idleFish') return <ShopPart goods={goods} part={property} />
  const { style } = property
  // The undefined bgColor comes after the spread and so overrides the operator's. The spread makes
  // a copy, which leaves the shared property as it is. The button to all goods needs a seller id
  // and appears for 'tb' alone.
  return (
    <BuildDiyStyledContainer
      map={onThemeBackground.includes(platform) ? { ...style, bgColor: undefined } : style}
    >
      <BuildDetailShopBlock shop={laidOutShops[platform]} goods={goods}>
        {platform === 'tb' && goods.sellerId && (
          <button
            type="button"
            className="finger-sized shrink-0 rounded-2xl bg-main/12 px-3 pt-1.5 pb-[7px] text-main text-xs active:opacity-60"
            onClick={() => actions.openShop()}
          >
            全部商品
          </button>
        )}
      </BuildDetailShopBlock>
    </BuildDiyStyledContainer>
  )
})
