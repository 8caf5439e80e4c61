import { OwnPoints } from '#/activities/points/OwnPoints.ts'
import { PointsCount } from '#/activities/points/PointsCount.tsx'
import { walletService } from '#/services/mall/WalletService.ts'
import { Holding } from './Holding.tsx'
import { recordsPage } from './recordsPage.tsx'
import { WealthCard } from './WealthCard.tsx'

function PointsHead({ holdings: points }: { holdings: OwnPoints }) {
  return (
    <WealthCard>
      <Holding label="当前积分" fontSize={28}>
        <PointsCount points={points} />
      </Holding>
    </WealthCard>
  )
}

export const MallPointPage = recordsPage({
  title: '我的积分',
  Head: PointsHead,
  makeHoldings: (closed) => new OwnPoints(closed),
  fetchPage: walletService.fetchPointRecordPage,
  emptyText: '暂无积分记录',
  rowOf: ({ title, description, createTime, point }) => ({
    title,
    description,
    createTime,
    amount: String(point),
    isGain: point > 0,
  }),
})
