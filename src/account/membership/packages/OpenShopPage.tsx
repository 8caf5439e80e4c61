/*
 * Offers memberships on two pages that share one inner component and differ in where the groups
 * come from: one asks the user service, the other wraps the single group from its arguments in a
 * list. The inner component loads the groups together with the current user and gives each group a
 * tab with its packages. A refresh from within a tab loads all of this again.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { userService } from '#/services/account/UserService.ts'
import type { ShopMemberGroup } from '#/store/memberships.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { useRetryOnceUserIsKnown } from '#/ui/list/useRetryOnceUserIsKnown.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { TabPagesView } from '#/ui/tabs/TabPagesView.tsx'
import { PackageOffer } from './PackageOffer.tsx'

type Offer = ArgumentsOf<'/openShop'>

/** All memberships that can be bought, for the user or for somebody else. */
export function OpenShopPage({ args }: { args: Offer }) {
  return <MembershipOffers offer={args} fetchGroups={userService.fetchUserLevelGrade} />
}

/** The memberships of one group. */
export function OpenShopDetailPage({ args }: { args: ArgumentsOf<'/openShopDetail'> }) {
  // Without `data` the offer is empty and so has no `user`, which makes it a purchase for the user
  // themselves.
  return <MembershipOffers offer={args.data ?? {}} fetchGroups={async () => [args.vipData]} />
}

interface MembershipOffersProps {
  offer: Offer
  fetchGroups: () => Promise<ShopMemberGroup[]>
}

/**
 * The joined group keys, such as 'a,b', are the key of the tabs. When a refresh brings other
 * groups, the tabs start afresh instead of keeping state that belonged to the old ones.
 */
const MembershipOffers = observer(function MembershipOffers({ offer, fetchGroups }: MembershipOffersProps) {
  // Both requests start together and only the groups are kept. If either fails the whole loading
  // fails, even when the groups have come.
  const groups = useLoadedValue(async () => {
    // What can be bought depends on the grade that the user has now.
    const [found] = await Promise.all([fetchGroups(), userService.loadCurrentUser()])
    return found
  })
  useRetryOnceUserIsKnown(groups.status === 'failed' ? () => groups.retry() : undefined)
  return (
    <PageFrame topBar={<BuildAppBar title={`${offer.user?.showName ?? ''}开店`} />}>
      <DataListView
        controller={groups}
        loadingCentred
        contentBuilder={(found) => (
          <TabPagesView
            key={found.map(({ key }) => key).join()}
            tabTitles={found.map(({ name }) => name)}
            pages={found.map((group) => (
              <PackageOffer key={group.key} group={group} offer={offer} onRefresh={() => groups.refresh()} />
            ))}
            className=""
          />
        )}
      />
    </PageFrame>
  )
})
