/*
 * Makes the points page by handing `recordsPage` a head, a balance, a way to fetch records and a
 * mapping from record to row.
 */
import { OwnPoints } from '#/activities/points/OwnPoints.ts'
import { PointsCount } from '#/activities/points/PointsCount.tsx'
import { walletService } from '#/services/mall/WalletService.ts'
import { BalanceCard } from './BalanceCard.tsx'
import { BalanceFigure } from './BalanceFigure.tsx'
import { recordsPage } from './recordsPage.tsx'

function PointsHead({ balance: points }: { balance: OwnPoints }) {
  return (
    <BalanceCard>
      <BalanceFigure label="当前积分" fontSize={28}>
        <PointsCount points={points} />
      </BalanceFigure>
    </BalanceCard>
  )
}

export const MallPointPage = recordsPage({
  title: '我的积分',
  Head: PointsHead,
  makeBalance: (closed) => new OwnPoints(closed),
  fetchPage: walletService.fetchPointRecordPage,
  emptyText: '暂无积分记录',
  // The sign is tested on the number, before it becomes text: 5 gives "5" and a gain, while -5
  // gives "-5" and 0 gives "0", neither a gain.
  rowOf: ({ title, description, createTime, point }) => ({
    title,
    description,
    createTime,
    amount: String(point),
    isGain: point > 0,
  }),
})
