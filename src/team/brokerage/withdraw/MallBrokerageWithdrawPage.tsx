/*
 * Composes the withdrawal page from the commission available, the form, the rules and the newest
 * withdrawals. These parts load separately: the rules come from the config in the form's state,
 * the commission from the brokerage user's record, and the recent rows from a request of their
 * own. One part may therefore still be waiting while the others are already shown.
 */
import { observer } from 'mobx-react-lite'
import { FundStatView } from '#/account/funds/FundStatView.tsx'
import { useBrokerageUser } from '#/account/funds/useBrokerageUser.ts'
import { useMoneyFigure } from '#/account/funds/useMoneyFigure.ts'
import { formatCentsAsYuan } from '#/lib/money.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { brokerageService } from '#/services/team/BrokerageService.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { MallBrokerageWithdrawPageState } from './MallBrokerageWithdrawPageState.ts'
import { openWithdrawals, WithdrawForm } from './WithdrawForm.tsx'
import { WithdrawRecordRow } from './WithdrawRecordRow.tsx'

/**
 * Shared by the rules and the newest withdrawals; the form and the coloured figure have classes of
 * their own.
 */
const card = 'rounded-2xl bg-surface p-4'

/** Asks the operator to pay commission out. The operator's links lead here. */
export const MallBrokerageWithdrawPage = observer(function MallBrokerageWithdrawPage() {
  const state = usePageState((closed) => new MallBrokerageWithdrawPageState(closed))
  // The same record serves the top figure and the frozen amount in the rules. While it is missing,
  // the rules can still appear, with '--' for the frozen amount.
  const { record, load } = useBrokerageUser()
  // The loader is declared at module level, so each render passes the same function.
  const newest = useMoneyFigure(loadNewestWithdrawals)
  // The newest rows are keyed by index, which serves because WithdrawRecordRow keeps no state that
  // could end up on the wrong record.
  return (
    <PageFrame topBar={<BuildAppBar title="申请提现" trailing="提现记录" onTrailingTap={openWithdrawals} />}>
      <div className="h-full space-y-3 overflow-y-auto px-3 pt-3 pb-[calc(var(--inset-bottom)+16px)]">
        <section className="flex rounded-2xl bg-main p-5 text-on-main">
          <FundStatView
            label="可提现金额（元）"
            fen={record?.brokeragePrice}
            load={load}
            fontSize={32}
            className="font-bold"
          />
        </section>
        <WithdrawForm state={state} />
        <section className={card}>
          <h2 className="mb-2 font-semibold">提现说明</h2>
          <DataListView
            controller={state.config}
            contentBuilder={({ brokerageWithdrawMinPrice, brokerageFrozenDays }) => (
              <div className="space-y-1 text-muted text-xs">
                <p>最低提现金额 {formatCentsAsYuan(brokerageWithdrawMinPrice)} 元</p>
                <p>
                  冻结佣金：￥{record ? formatCentsAsYuan(record.frozenPrice) : '--'}（每笔佣金的冻结期为{' '}
                  {brokerageFrozenDays} 天，到期后可提现）
                </p>
              </div>
            )}
          />
        </section>
        <section className={card}>
          <h2 className="font-semibold">提现记录</h2>
          <DataListView
            controller={newest}
            emptyView={<p className="py-4 text-center text-muted">暂无提现记录</p>}
            contentBuilder={(records) =>
              records.map((record, index) => <WithdrawRecordRow key={index} record={record} />)
            }
          />
        </section>
      </div>
    </PageFrame>
  )
})

/**
 * Takes just the first page and names no period, unlike the wallet page's list. The content
 * builder maps over a bare array, so the rest of the page result is dropped.
 */
async function loadNewestWithdrawals() {
  const { items } = await brokerageService.fetchBrokerageWithdrawPage(1)
  return items
}
