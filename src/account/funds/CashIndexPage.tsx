/*
 * Shows the commission that can be withdrawn and the part that is still frozen, and leads to the
 * withdrawal page and the lists of records. Two loads feed it: useBrokerageUser brings both
 * amounts, and useMoneyFigure brings the newest withdrawal. Both listen to userRefreshNotifier, so
 * a single notify renews everything on the page.
 */
import { observer } from 'mobx-react-lite'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { brokerageService } from '#/services/team/BrokerageService.ts'
import { commissionStatus } from '#/services/team/brokerageRecords.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { SettingsTile } from '#/ui/settings/SettingsTile.tsx'
import { helpButton } from '../help/helpButton.tsx'
import { FundStatView } from './FundStatView.tsx'
import { LatestWithdrawal } from './LatestWithdrawal.tsx'
import { useBrokerageUser } from './useBrokerageUser.ts'
import { useMoneyFigure } from './useMoneyFigure.ts'

/** The user's commission: how much there is, and where it goes. */
export const CashIndexPage = observer(function CashIndexPage() {
  const { record, load } = useBrokerageUser()
  // An empty list counts as a shown value, too. Once it is there, a later refresh is repeated
  // until it succeeds, just as with a real withdrawal.
  const latest = useMoneyFigure(loadLatestWithdrawal)

  // The balance and the button below both come through here. The notify has to wait for the
  // promise of pushNamedRoute, since a reload at the moment of the tap could only bring the
  // figures from before the withdrawal.
  async function openWithdrawal() {
    await pushNamedRoute('/cashPage')
    userRefreshNotifier.notify()
  }
  const openRecords = () => pushNamedRoute('/cashRecord')

  return (
    <PageFrame topBar={<BuildAppBar title="资金管理" {...helpButton('tixian', '关于提现')} />}>
      <div className="h-full overflow-y-auto pt-3 pb-[calc(var(--inset-bottom)+16px)]">
        <div className="mx-4 flex gap-4 rounded-2xl bg-surface p-6 shadow-[0_4px_16px_var(--shadow)]">
          <FundStatView
            label="可提现余额(元)"
            fen={record?.brokeragePrice}
            load={load}
            fontSize={32}
            className="font-semibold"
            onTap={openWithdrawal}
          />
          <div className="h-12 w-px shrink-0 self-center bg-line" />
          <FundStatView
            label="待解冻金额(元)"
            fen={record?.frozenPrice}
            load={load}
            fontSize={24}
            className="text-text/70"
            onTap={() => pushNamedRoute('/moneyList', { status: commissionStatus.frozen })}
          />
        </div>
        <div className="mx-4 mt-4 mb-6">
          <AppButton label="立即提现" icon="wallet" onTap={openWithdrawal} />
        </div>
        <div className="divide-y divide-line">
          <SettingsTile title="提现记录" icon="clock" colour="var(--main)" onTap={openRecords} />
          <SettingsTile
            title="资金明细"
            icon="orderForm"
            colour="var(--main)"
            onTap={() => pushNamedRoute('/moneyList')}
          />
        </div>
        <div className="my-4 h-px bg-line" />
        <DataListView
          controller={latest}
          emptyView={<p className="px-4 py-5 text-muted text-xs">暂无提现记录</p>}
          contentBuilder={(withdrawals) =>
            withdrawals.map((withdrawal, index) => (
              <LatestWithdrawal key={index} withdrawal={withdrawal} onTap={openRecords} />
            ))
          }
        />
      </div>
    </PageFrame>
  )
})

/**
 * Asks for the first page with a size of one, and cuts the answer to one item in case it holds
 * more. The result stays a list, so a user without withdrawals gives [], which shows the
 * emptyView, and not undefined, which would mean that nothing has loaded yet.
 */
async function loadLatestWithdrawal() {
  const { items } = await brokerageService.fetchBrokerageWithdrawPage(1, { pageSize: 1 })
  return items.slice(0, 1)
}
