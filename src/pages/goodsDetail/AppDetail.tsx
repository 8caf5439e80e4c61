import { observer } from 'mobx-react-lite'
import { type CardDesign, StyledGoodsCard } from '#/rebate/cards/styled/StyledGoodsCard.tsx'
import { useDetailPage } from './DetailPageContext.ts'

/** What the goods are and cost, as the operator has composed it. */
export const AppDetail = observer(function AppDetail({ property }: { property: CardDesign }) {
  const { goods } = useDetailPage()
  return goods.title && <StyledGoodsCard goods={goods} design={property} />
})
