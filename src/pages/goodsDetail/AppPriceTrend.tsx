import { observer } from 'mobx-react-lite'
import { use } from 'react'
import { shownText } from '#/lib/texts.ts'
import { useEntry } from '#/navigator/useEntry.ts'
import { PriceTrendCard } from '#/rebate/prices/trend/PriceTrendCard.tsx'
import type { ComponentStyle } from '#/store/template.ts'
import { DetailPageContext } from './DetailPageContext.ts'

/** What the goods of the page have cost; on other pages those that it was opened with. */
export const AppPriceTrend = observer(function AppPriceTrend({
  property,
}: {
  property: { style?: ComponentStyle }
}) {
  const { args } = useEntry()
  const goods = use(DetailPageContext) ?? args
  const [goodsId, platform] = [shownText(goods.goodsId), shownText(goods.platform)]
  return goodsId && <PriceTrendCard goodsId={goodsId} platform={platform} style={property.style ?? {}} />
})
