/*
 * Draws the card with three commission amounts, a button that hides them and a way to the wallet
 * page. The page that renders the card passes in the loading summary, and as an observer the card
 * redraws when its value changes. The amounts and the state of their loading go to FundStatView
 * together, while hiding them is a matter of this card alone.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { FundStatView } from '#/account/funds/FundStatView.tsx'
import { pushNamedRoute } from '#/navigator/stack.ts'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import type { BrokerageSummary } from '#/services/team/BrokerageService.ts'
import { EyeButton } from '#/ui/icons/EyeButton.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'

/**
 * The order here is the order on the card. `as const` keeps the keys as literal types, so
 * `summary.value?.[key]` compiles only while they name fields of BrokerageSummary.
 */
const figures = [
  { label: '当前佣金(元)', key: 'brokeragePrice' },
  { label: '昨天的佣金(元)', key: 'yesterdayPrice' },
  { label: '累计已提(元)', key: 'withdrawPrice' },
] as const

interface BrokerageSummaryCardProps {
  summary: LoadedValue<BrokerageSummary>
}

export const BrokerageSummaryCard = observer(function BrokerageSummaryCard(props: BrokerageSummaryCardProps) {
  const { summary } = props
  // Kept in the component, so a newly mounted card shows its amounts again. Hiding replaces the
  // text with '***' and leaves the loaded value alone; undefined means no mask.
  const [amountsVisible, setAmountsVisible] = useState(true)
  return (
    <section className="rounded-2xl bg-main px-4 pt-2 pb-4 text-on-main">
      <div className="flex items-center gap-2">
        <h3 className="font-semibold text-base">账户信息</h3>
        <EyeButton label="金额" isOpen={amountsVisible} onChange={setAmountsVisible} />
        <button
          type="button"
          className="ml-auto flex min-h-11 items-center gap-0.5 text-xs active:opacity-60"
          onClick={() => pushNamedRoute('/mallBrokerageWalletPage')}
        >
          查看明细
          <Icon name="chevronRight" size={14} />
        </button>
      </div>
      <div className="mt-1 flex gap-2">
        {figures.map(({ label, key }) => (
          <FundStatView
            key={key}
            label={label}
            fen={summary.value?.[key]}
            load={summary}
            fontSize={18}
            mask={amountsVisible ? undefined : '***'}
            className="font-bold"
          />
        ))}
      </div>
    </section>
  )
})
