import { observer } from 'mobx-react-lite'
import { appGlobals } from '#/store/appGlobals.ts'
import { shortPriceText } from '#/ui/goods/goodsTexts.ts'

/** What one earns with goods; nothing where there is no rebate. */
export const EarningsChip = observer(function EarningsChip({ rebate }: { rebate: string | undefined }) {
  const earnings = appGlobals.showsRebates ? shortPriceText(rebate) : ''
  if (!(Number(earnings) > 0)) return null
  return <span className="rounded-sm bg-main/10 px-1.5 py-0.5 text-[11px] text-main">赚¥{earnings}</span>
})
