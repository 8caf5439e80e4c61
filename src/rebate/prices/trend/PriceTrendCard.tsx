/*
 * Shows the price history of goods for a period of 30, 60 or 90 days. PriceTrendState holds one
 * loaded trend per period and says which is chosen; a tap on a period goes to choose, after which
 * the lowest price and the chart both follow state.trend. The card disappears when the state finds
 * no period with enough prices and the chosen one is not loading.
 */
import { observer } from 'mobx-react-lite'
import { formatCentsAsYuan } from '#/lib/money.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import type { PriceTrend } from '#/services/platforms/PriceAlertApi.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { PriceHistoryChart } from './PriceHistoryChart.tsx'
import { PriceTrendState, periods } from './PriceTrendState.ts'

interface PriceTrendCardProps {
  goodsId: string
  platform: string
  /**
   * Replaces usualStyle as a whole; the two are not merged, so a style without margins has none.
   */
  style?: ComponentStyle
}

const usualStyle = {
  marginLeft: 8,
  marginRight: 8,
  marginBottom: 8,
  borderTopLeftRadius: 8,
  borderTopRightRadius: 8,
  borderBottomLeftRadius: 8,
  borderBottomRightRadius: 8,
}

/** What goods have cost lately; nothing for goods of which too little is known. */
export const PriceTrendCard = observer(function PriceTrendCard(props: PriceTrendCardProps) {
  const { goodsId, platform, style = usualStyle } = props
  // The signal reaches keepTrying through the state and belongs to the page, so that repeated
  // attempts can end with it.
  const state = usePageState((closed) => new PriceTrendState(goodsId, platform, closed))
  const { trend } = state
  // Must stay below the hook above, since React needs the same hooks on each render, whether the
  // card is shown or not.
  if (!state.isShown) return null
  return (
    <BuildDiyStyledContainer map={style}>
      <section className="p-3">
        <h2 className="font-semibold text-base">价格走势</h2>
        <LowestPrice trend={trend.value} />
        <div className="mb-2 flex gap-2">
          {periods.map((days) => (
            <button
              key={days}
              type="button"
              aria-pressed={days === state.days}
              className="finger-sized rounded-full border border-line px-3 py-1 text-muted text-xs aria-pressed:border-[#ff3b30] aria-pressed:bg-[#ff3b30]/5 aria-pressed:font-semibold aria-pressed:text-[#ff3b30]"
              onClick={() => state.choose(days)}
            >
              {days}天
            </button>
          ))}
        </div>
        <div className="grid min-h-56">
          <DataListView
            controller={trend}
            loadingCentred
            contentBuilder={({ priceList = [] }) => (
              <PriceHistoryChart points={priceList} platform={platform} />
            )}
          />
        </div>
      </section>
    </BuildDiyStyledContainer>
  )
})

function LowestPrice({ trend }: { trend: PriceTrend | undefined }) {
  // Nothing has loaded yet when trend is undefined, as for a period chosen for the first time. The
  // price is then -- and there is no date.
  const { priceList = [], minPrice } = trend ?? {}
  // Takes the first day with the lowest price: for prices of 300, 250 and 250 with a minimum of
  // 250, the date is that of the second entry.
  const lowest = priceList.find(({ endPrice }) => endPrice === minPrice) ?? priceList[0]
  // The comparison with undefined, rather than a test for truth, lets a price of 0 appear as a
  // price.
  return (
    <p className="my-2.5 rounded bg-fill px-2.5 py-1.5 text-xs">
      历史最低
      <strong className="mx-1 text-[#ff3b30] text-sm">
        ¥{minPrice === undefined ? '--' : formatCentsAsYuan(minPrice)}
      </strong>
      {lowest && `(${lowest.recordDate})`}
    </p>
  )
}
