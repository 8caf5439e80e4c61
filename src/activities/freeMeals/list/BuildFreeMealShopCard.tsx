/*
 * Renders a shop with one row for each of its meals, each with a button that opens the shop for
 * just that meal. A tap on the frame opens the shop without a chosen meal.
 */
import { observer } from 'mobx-react-lite'
import type { FreeMealShop } from '#/services/activities/BaodanService.ts'
import { Button } from '#/ui/form/Button.tsx'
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
  // FreeMealShopList has already taken out the meals that the review filter rejects, so only
  // places are checked here. With inventories 0 and 2, the switch leaves one row; without it both
  // stay, the first with a disabled 售空 button.
  const activities = shop.planActivityInfoList.filter(
    (activity) => !state.onlyGrabbable || hasPlaces(activity),
  )
  return (
    <FreeMealCardFrame shop={shop} onTap={() => state.openShop(shop)}>
      {activities.map((activity, index) => (
        <BuildFreeMealActivityRow key={index} activity={activity} index={index}>
          <Button
            disabled={!hasPlaces(activity)}
            className="px-3 py-1.5 font-semibold text-xs"
            onClick={() => state.openShop(shop, activity)}
          >
            {hasPlaces(activity) ? '抢单' : '售空'}
          </Button>
        </BuildFreeMealActivityRow>
      ))}
    </FreeMealCardFrame>
  )
})
