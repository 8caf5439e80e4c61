/*
 * Shows the commission summary as three figures that can be masked together, and starts the two
 * ways to take commission out. Withdrawing only opens another page, while a transfer asks for an
 * amount in a dialog and passes the typed text to the page state, which checks it and sends it.
 * Whether the figures are masked is local to the card; the money comes from the state's summary.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { FundStatView } from '#/account/funds/FundStatView.tsx'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { EyeButton } from '#/ui/icons/EyeButton.tsx'
import type { MallBrokerageWalletPageState } from './MallBrokerageWalletPageState.ts'
import { showTransferToBalanceDialog } from './showTransferToBalanceDialog.tsx'

/** The user's commission, with buttons to withdraw it or to transfer it to the balance. */
export const CommissionCard = observer(function CommissionCard(props: {
  state: MallBrokerageWalletPageState
}) {
  const { state } = props
  const { summary } = state
  const [amountsVisible, setAmountsVisible] = useState(true)
  // Spread into each of the three figures, so one tap on the eye hides or shows them together. An
  // undefined mask lets the amounts through.
  const figure = { load: summary, mask: amountsVisible ? undefined : '*****', className: 'font-bold' }
  // Before the first load there is no summary, so both prices are undefined rather than 0.
  const { brokeragePrice, frozenPrice } = summary.value ?? {}

  async function askForTransfer() {
    const amount = await showTransferToBalanceDialog()
    // Compared with undefined, not tested for being empty: an empty text still goes on, and it is
    // up to the state to check it.
    if (amount !== undefined) await state.transferCommissionToBalance(amount)
  }

  return (
    <section className="mx-3 mt-3 rounded-2xl bg-main p-4 text-on-main">
      <div className="flex items-end gap-2">
        <FundStatView
          label={
            <span className="flex items-center gap-2">
              当前佣金（元）
              <EyeButton label="金额" isOpen={amountsVisible} onChange={setAmountsVisible} />
            </span>
          }
          fen={brokeragePrice}
          fontSize={30}
          {...figure}
        />
        <div className="flex shrink-0 gap-2">
          <CardButton label="提现" onTap={() => pushNamedRoute('/cashPage')} />
          <CardButton label="转余额" onTap={askForTransfer} />
        </div>
      </div>
      <div className="mt-4 flex gap-4">
        <FundStatView label="冻结佣金" fen={frozenPrice} fontSize={16} {...figure} />
        <FundStatView label="可提现佣金" fen={brokeragePrice} fontSize={16} {...figure} />
      </div>
    </section>
  )
})

function CardButton({ label, onTap }: { label: string; onTap: () => unknown }) {
  return (
    <button
      type="button"
      className="finger-sized rounded-full border border-current px-3.5 py-1.5 text-[13px] active:opacity-60"
      onClick={onTap}
    >
      {label}
    </button>
  )
}
