/*
 * Lays out the commission card, a period picker and two tabs, each with its own paged list. The
 * page holds no data itself: picks and pulls go to the page state, which decides what to reload,
 * and the observer draws the result. Both tabs share the one period.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { TextTabs } from '#/team/brokerage/TextTabs.tsx'
import { PeriodButton } from '#/ui/form/PeriodButton.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { useNewDay } from '#/ui/useNewDay.ts'
import { CommissionCard } from './CommissionCard.tsx'
import { MallBrokerageWalletPageState, type WalletTab } from './MallBrokerageWalletPageState.ts'
import { CommissionRow, WithdrawalRow } from './WalletRow.tsx'

/**
 * The order here is the order on the screen: the index of a tapped label is looked up in this
 * array. An index outside it falls back to the open tab, which changes nothing.
 */
const tabs: { name: string; tab: WalletTab }[] = [
  { name: '分佣', tab: 'commissions' },
  { name: '提现', tab: 'withdrawals' },
]

/** A promoter's commission: how much there is, what has come in and what has gone out. */
export const MallBrokerageWalletPage = observer(function MallBrokerageWalletPage(props: {
  args: ArgumentsOf<'/mallBrokerageWalletPage'>
}) {
  // Type 2 opens the page on the withdrawals, which is what openWithdrawals passes; any other
  // type, or none, opens it on the commissions.
  const state = usePageState(
    (closed) =>
      new MallBrokerageWalletPageState(closed, props.args.type === 2 ? 'withdrawals' : 'commissions'),
  )
  useNewDay(() => state.beginDay())
  // Shared by both lists, so pulling either one also refreshes the summary on the card. The
  // differing keys make React build a new list on a switch instead of reusing the old one with
  // another controller.
  const list = { onRefresh: () => state.refreshFromTop() }
  return (
    <PageFrame topBar={<BuildAppBar title="佣金" />}>
      <div className="flex h-full flex-col">
        <CommissionCard state={state} />
        <div className="mx-3 mt-3">
          <PeriodButton period={state.period} onChange={(period) => state.choosePeriod(period)} />
        </div>
        <TextTabs
          labels={tabs.map(({ name }) => name)}
          selected={tabs.findIndex(({ tab }) => tab === state.tab)}
          onSelect={(index) => state.switchWalletTab(tabs[index]?.tab ?? state.tab)}
        />
        <div className="min-h-0 flex-1">
          {state.tab === 'commissions' ? (
            <RefreshList
              key="commissions"
              {...list}
              controller={state.commissions}
              itemBuilder={(_, record) => <CommissionRow record={record} />}
            />
          ) : (
            <RefreshList
              key="withdrawals"
              {...list}
              controller={state.withdrawals}
              itemBuilder={(_, record) => <WithdrawalRow record={record} />}
            />
          )}
        </div>
      </div>
    </PageFrame>
  )
})
