/*
 * Shows the user's balance as one sum beside a button to the withdrawal page, redrawn whenever the
 * observed record changes.
 */
import { observer } from 'mobx-react-lite'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { FundStatView } from '../funds/FundStatView.tsx'
import { useBrokerageUser } from '../funds/useBrokerageUser.ts'

/** All that the user has earned and not yet withdrawn, also what is still frozen. */
export const EarningsBalance = observer(function EarningsBalance() {
  const { record, load } = useBrokerageUser()
  // Without a record, `fen` gets that empty value and not 0, so an unknown balance isn't passed on
  // as an empty one. 1200 and 300 frozen give 1500 fen.
  return (
    <div className="flex items-center gap-4 px-5 pt-1 pb-5 text-on-main">
      <FundStatView
        label="余额 (元)"
        fen={record && record.brokeragePrice + record.frozenPrice}
        prefix="￥"
        load={load}
        fontSize={24}
        className="font-medium"
      />
      <button
        type="button"
        className="finger-sized shrink-0 rounded-full border border-current px-4 py-1.5 active:opacity-60"
        onClick={() => pushNamedRoute('/cashIndex')}
      >
        立即提现
      </button>
    </div>
  )
})
