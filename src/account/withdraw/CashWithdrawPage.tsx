/*
 * Builds the withdrawal page around one CashWithdrawPageState, which owns the amount, the payout
 * and the picked card. DataListView follows the loading of the configuration and gets the form for
 * the loaded value. Within the form, the amount field and the payout rows write to that same
 * state, and the button is enabled by what the state derives from them, so the parts never pass
 * values to each other.
 */
import { observer } from 'mobx-react-lite'
import { usePageState } from '#/navigator/usePageState.ts'
import type { WithdrawConfig } from '#/services/account/WithdrawService.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { useRetryLoading } from '#/ui/list/useRetryLoading.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import { useBrokerageUser } from '../funds/useBrokerageUser.ts'
import { AmountField } from './AmountField.tsx'
import { CashWithdrawPageState } from './CashWithdrawPageState.ts'
import { PayoutRow } from './PayoutRow.tsx'

/** Moves commission to the wallet, a bank card, Alipay or WeChat. */
export const CashWithdrawPage = observer(function CashWithdrawPage() {
  const state = usePageState(() => new CashWithdrawPageState())
  // The balance is not part of the configuration. Until it is known, the amount starts out blank,
  // and a typed one is checked against the configured limits alone.
  useRetryLoading(useBrokerageUser().load)
  return (
    <PageFrame topBar={<BuildAppBar title="提现" />}>
      <DataListView
        controller={state.config}
        loadingCentred
        contentBuilder={(config) => <WithdrawForm state={state} config={config} />}
      />
    </PageFrame>
  )
})

const card = 'rounded-2xl bg-surface p-4 shadow-[0_4px_16px_var(--shadow)]'

/**
 * Has to be an observer of its own: the page above does not read the payouts or the button's state
 * in its render, so it would not redraw the form when they change.
 */
const WithdrawForm = observer(function WithdrawForm(props: {
  state: CashWithdrawPageState
  config: WithdrawConfig
}) {
  // The limits in config also steer the button, through the state. With a minimum of 1000 fen, a
  // maximum of 300000 and a balance of 1234, an amount of 12.34 yuan can be sent and 12.35 cannot.
  const { state, config } = props
  return (
    <div className="h-full overflow-y-auto px-4 pt-3 pb-[calc(var(--inset-bottom)+16px)]">
      <section className={card}>
        <h2 className="font-semibold">提现金额</h2>
        <AmountField state={state} hint={config.extractMinDesc} />
        <p className="mt-3 flex justify-between gap-4 text-muted text-xs">
          <span>{config.extractIntervalDesc}</span>
          <span className="text-right">{config.extractMinDesc}</span>
        </p>
      </section>
      <section className={`mt-4 ${card}`}>
        <h2 className="flex items-center justify-between font-semibold">
          转出方式
          <AssetPicture name="cash/info" width={16} />
        </h2>
        <div role="radiogroup" aria-label="转出方式" className="mt-1 divide-y divide-line">
          {state.offeredPayouts.map((details) => (
            <PayoutRow key={details.payout} state={state} details={details} fee={config.extractFeeDesc} />
          ))}
        </div>
      </section>
      <div className="mt-8">
        <AppButton
          label="提现"
          icon="wallet"
          spends
          enabled={state.submitEnabled}
          onTap={() => state.onWithdrawPressed()}
        />
      </div>
    </div>
  )
})
