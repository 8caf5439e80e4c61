/*
 * Shows the wallet's balance, the packages on offer and a field for an amount of the user's own,
 * above a button that pays. The parts share one page state. Typing whole yuan above zero drops the
 * chosen package; choosing a package leaves the typed text standing but goes before it. The button
 * sees to login first, then the state creates the recharge from whichever of the two counts.
 */
import { observer } from 'mobx-react-lite'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { formatCentsAsYuan } from '#/lib/money.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { BottomSafeButton } from '#/ui/form/BottomSafeButton.tsx'
import { BuildInputField } from '#/ui/form/BuildInputField.tsx'
import { ChoiceTiles } from '#/ui/form/ChoiceTiles.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { BalanceCard } from '../wallet/BalanceCard.tsx'
import { BalanceFigure } from '../wallet/BalanceFigure.tsx'
import { MallRechargePageState } from './MallRechargePageState.ts'
import { PackageTile } from './PackageTile.tsx'

/** Has the user pay money into the wallet. */
export function MallRechargePage() {
  // The page hands the state on without reading changing values, so a keystroke redraws the amount
  // field and not the whole page.
  const state = usePageState((closed) => new MallRechargePageState(closed))
  return (
    <PageFrame
      topBar={
        <BuildAppBar
          title="充值余额"
          trailing="充值记录"
          onTrailingTap={() => pushNamedRoute('/mallRechargeLogPage', {})}
        />
      }
      bottomButton={
        <BottomSafeButton
          label="确认充值"
          spends
          onTap={() => void ensureLoggedIn(() => state.submitRecharge())}
        />
      }
    >
      <PullRefreshWrapper onRefresh={() => state.refresh()}>
        <Balance state={state} />
        <section className="m-3 rounded-2xl bg-surface p-4">
          <h2 className="mb-3 font-semibold text-[15px]">充值金额</h2>
          <Packages state={state} />
          <AmountField state={state} />
        </section>
      </PullRefreshWrapper>
    </PageFrame>
  )
}

interface PartProps {
  state: MallRechargePageState
}

const Balance = observer(function Balance({ state }: PartProps) {
  // Until a wallet has arrived the figure reads ¥--, so an unknown balance is not taken for zero.
  const { value: wallet } = state.wallet
  return (
    <BalanceCard>
      <BalanceFigure label="当前余额（元）" fontSize={32}>
        ¥{wallet ? formatCentsAsYuan(wallet.balance) : '--'}
      </BalanceFigure>
    </BalanceCard>
  )
})

function Packages({ state }: PartProps) {
  const { packages } = state
  // The choice is read inside contentBuilder, not in the body of this function, so a new choice
  // shows only if the builder runs within an observer. Without packages nothing is drawn here, and
  // the user can still type an amount.
  return (
    <DataListView
      controller={packages}
      emptyView={null}
      contentBuilder={(offers) => (
        <div className="pb-4">
          <ChoiceTiles
            label="充值金额"
            options={offers}
            chosen={state.chosen}
            onChoose={(chosen) => state.choose(chosen)}
            tileOf={(offer) => <PackageTile offer={offer} />}
          />
        </div>
      )}
    />
  )
}

const AmountField = observer(function AmountField({ state }: PartProps) {
  // The border is highlighted while no package is chosen, as the typed amount is then what gets
  // paid. With a package chosen, typing 50 makes 5000 fen and drops the package, so the highlight
  // moves here; typing 0 or 1.5 counts as 0 and keeps the package. Eight digits give at most
  // 9,999,999,900 fen, which a number still holds exactly.
  return (
    <div
      className={`flex h-12 items-center gap-2 rounded-lg border px-3 text-base ${state.chosen ? 'border-line' : 'border-main'}`}
    >
      <span className="font-semibold text-lg">¥</span>
      <BuildInputField
        value={state.typed}
        hint="自定义金额"
        inputMode="numeric"
        maxLength={8}
        height={46}
        onChange={(text) => state.type(text)}
      />
    </div>
  )
})
