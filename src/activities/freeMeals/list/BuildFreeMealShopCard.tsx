import { observer } from 'mobx-react-lite'
import type { FreeMealShop } from '#/services/activities/BaodanService.ts'
import { BuildFreeMealActivityRow } from '../BuildFreeMealActivityRow.tsx'
import { FreeMealCardFrame } from '../FreeMealActivityCard.tsx'
import type { FreeMealShopsState } from './FreeMealShopsState.ts'
import { hasPlaces } from './visibleFreeMealShops.ts'

interface FreeMealShopCardProps {
  /** With those activities that fit the filters. */
  shop: FreeMealShop
  state: FreeMealShopsState
}

/** A shop with its free meals, each to choose by itself. */
export const BuildFreeMealShopCard = observer(function BuildFreeMealShopCard(props: FreeMealShopCardProps) {
  const { shop, state } = props
  const activities = shop.planActivityInfoList.filter(
    (activity) => !state.onlyGrabbable || hasPlaces(activity),
  )
  return (
    <FreeMealCardFrame shop={shop} onTap={() => state.openShop(shop)}>
      {activities.map((activity, index) => (
        <BuildFreeMealActivityRow key={index} activity={activity} index={index}>
          <button
            type="button"
            disabled={!hasPlaces(activity)}
            className="finger-sized shrink-0 rounded-2xl bg-main px-3 py-1.5 font-semibold text-on-main text-xs active:opacity-80 disabled:bg-fill disabled:text-faint"
            onClick={() => state.openShop(shop, activity)}
          >
            {hasPlaces(activity) ? '抢单' : '售空'}
          </button>
        </BuildFreeMealActivityRow>
      ))}
    </FreeMealCardFrame>
  )
})
