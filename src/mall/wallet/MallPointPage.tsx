import { observer } from 'mobx-react-lite'
import { userService } from '#/services/account/UserService.ts'
import { walletService } from '#/services/mall/WalletService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { recordsPage } from './recordsPage.tsx'
import { WealthCard } from './WealthCard.tsx'

const PointsHead = observer(function PointsHead({ holdings: isKnown }: { holdings: boolean | undefined }) {
  return (
    <WealthCard>
      <div className="px-5">
        <p className="text-[13px]">当前积分</p>
        <p className="mt-1 font-bold text-[28px]">{appGlobals.currentUser?.point ?? (isKnown ? 0 : '--')}</p>
      </div>
    </WealthCard>
  )
})

export const MallPointPage = recordsPage({
  title: '我的积分',
  Head: PointsHead,
  async loadHoldings() {
    await userService.loadCurrentUser()
    return true
  },
  fetchPage: walletService.fetchPointRecordPage,
  emptyText: '暂无积分记录',
  rowOf: ({ title, description, createTime, point }) => ({
    ...{ title, description, createTime },
    ...{ amount: String(point), isGain: point > 0 },
  }),
})
