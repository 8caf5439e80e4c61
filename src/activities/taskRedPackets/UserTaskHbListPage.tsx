/*
 * Shows the user's points and, below them, the red packets they can buy. The state loads both and
 * handles the purchase; the page passes it taps and reloads. A tap on an offer leads through login
 * and a confirmation before points are spent, while the header links to the packets already owned.
 */
import { observer } from 'mobx-react-lite'
import { formatCentsAsYuan } from '#/lib/money.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import type { TaskRedPacketConfig } from '#/services/activities/UserTaskApi.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { PointsActionHeader } from '../points/PointsActionHeader.tsx'
import { PointsPageFrame } from '../points/PointsPageFrame.tsx'
import { UserTaskHbListPageState } from './UserTaskHbListPageState.ts'

/** Red packets that the user can buy with points. */
export const UserTaskHbListPage = observer(function UserTaskHbListPage() {
  // The signal goes on to the points, which are the part of the state that needs to know when the
  // page closes.
  const state = usePageState((closed) => new UserTaskHbListPageState(closed))
  // Only the containers are taken out here, not their values. Both are readonly fields, so they
  // stay the same objects through every reload.
  const { points, offers } = state
  return (
    <PointsPageFrame title={`${appGlobals.pointsAlias}商城`} hasRules onReload={() => state.reload()}>
      <PointsActionHeader points={points} label="我的红包" onTap={() => pushNamedRoute('/userHbListPage')} />
      <section className="rounded-xl bg-surface px-4">
        <DataListView
          controller={offers}
          contentBuilder={(redPackets) => (
            <ul className="divide-y divide-line">
              {redPackets.map((offer) => (
                <RedPacketOffer key={offer.id} offer={offer} onTap={() => state.exchange(offer)} />
              ))}
            </ul>
          )}
        />
      </section>
    </PointsPageFrame>
  )
})

/**
 * Reads the alias of the points itself, so it has to be an observer to follow a change of it.
 */
const RedPacketOffer = observer(function RedPacketOffer({
  offer,
  onTap,
}: {
  offer: TaskRedPacketConfig
  /**
   * Starts the exchange. The button stays enabled even with too few points, since the balance is
   * checked only at the purchase.
   */
  onTap: () => void
}) {
  // The price is in cents and is formatted as yuan; point is a plain number of points, shown as it
  // is.
  const { price, point, description, daily } = offer
  return (
    <li className="flex items-center gap-3 py-3.5">
      <div className="flex min-w-0 flex-1 flex-wrap items-center gap-x-3 gap-y-1.5">
        <div className="min-w-0 flex-[1_1_100px]">
          <p className="text-base">
            <b className="text-xl">{formatCentsAsYuan(price)}</b>元
          </p>
          <p className="mt-1 text-muted text-xs">{description}</p>
        </div>
        <div className="min-w-22">
          <p>
            消耗{point}
            {appGlobals.pointsAlias}
          </p>
          <p className="mt-1 text-muted text-xs">每天限兑换{daily}次</p>
        </div>
      </div>
      <div className="w-20 shrink-0">
        <AppButton label="兑换" height={28} fontSize={13} onTap={onTap} />
      </div>
    </li>
  )
})
