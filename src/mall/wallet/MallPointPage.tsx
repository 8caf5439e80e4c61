import { walletService } from '#/services/mall/WalletService.ts'
import { loadPoints, PointBalance } from './PointBalance.tsx'
import { recordsPage } from './recordsPage.tsx'
import { WealthCard } from './WealthCard.tsx'

function PointsHead({ holdings: isKnown }: { holdings: boolean | undefined }) {
  return (
    <WealthCard>
      <PointBalance label="当前积分" isKnown={isKnown} />
    </WealthCard>
  )
}

export const MallPointPage = recordsPage({
  title: '我的积分',
  Head: PointsHead,
  loadHoldings: loadPoints,
  fetchPage: walletService.fetchPointRecordPage,
  emptyText: '暂无积分记录',
  rowOf: ({ title, description, createTime, point }) => ({
    ...{ title, description, createTime },
    ...{ amount: String(point), isGain: point > 0 },
  }),
})
