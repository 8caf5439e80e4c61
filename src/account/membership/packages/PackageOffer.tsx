/*
 * Lets the user choose a package of one group and leads on to the cashier. The chosen index is the
 * state that ties the parts together: the strip sets it, and the rewards and the button follow the
 * package it points to. Another user in the offer changes the button's label, the rule that
 * enables it and what a tap does. A tap goes through the login gate first.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { membershipOf, type ShopMemberGroup } from '#/store/memberships.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { EmptyStateView } from '#/ui/list/EmptyStateView.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { askToJoinFirst, openShopCashier } from './buyMembership.ts'
import { PackageStrip } from './PackageStrip.tsx'
import { canBeHelped, canBuy, canHelp, firstPackage } from './packageRules.ts'
import { Rewards } from './Rewards.tsx'
import { rewardItems } from './rewardItems.ts'

interface PackageOfferProps {
  group: ShopMemberGroup
  offer: ArgumentsOf<'/openShop'>
  onRefresh: () => Promise<unknown>
}

/** The packages of a group with what each brings, and the way to the cashier. */
export const PackageOffer = observer(function PackageOffer({ group, offer, onRefresh }: PackageOfferProps) {
  const close = useClose()
  const { currentUser } = appGlobals
  const { user: other } = offer
  const { grade, expiry } = membershipOf(currentUser ?? {}, group)
  // `||` turns a grade of 0 into 1 as well, which `??` would let through.
  const ownGrade = grade || 1
  // The function runs on the first render only, so a refresh or a new grade doesn't move what the
  // user has chosen since.
  const [index, setIndex] = useState(() => firstPackage(group.list, ownGrade, offer.index))
  // A refresh may bring a shorter list: with index 3 and two packages left, the first is taken.
  // Just an empty list leaves nothing.
  const chosen = group.list[index] ?? group.list[0]
  if (!chosen) return <EmptyStateView message="暂无套餐" onTap={onRefresh} />

  async function onOpenShopTap() {
    // TypeScript doesn't carry the check above into a hoisted function, so it is repeated.
    if (!chosen) return
    // The own grade matters here only when paying for somebody else. When the cashier wasn't
    // opened, for instance for want of a contract, the page stays.
    if (other && !canHelp(ownGrade)) await askToJoinFirst()
    else if (await openShopCashier({ group, chosen, other })) close()
  }

  return (
    <PullRefreshWrapper onRefresh={onRefresh}>
      <PackageStrip
        group={group}
        index={group.list.indexOf(chosen)}
        onChoose={setIndex}
        held={other ? undefined : { grade, expiry }}
      />
      <Rewards items={rewardItems(chosen, currentUser)} shines={ownGrade === 5} />
      <div className="mx-4 my-5">
        <AppButton
          label={other ? '立即代付' : '立即开店'}
          enabled={other ? canBeHelped(membershipOf(other, group).grade) : canBuy(chosen, ownGrade)}
          height={44}
          cornerRadius={22}
          fillColour="rgb(66 65 64)"
          labelColour="white"
          onTap={() => void ensureLoggedIn(onOpenShopTap)}
        />
      </div>
    </PullRefreshWrapper>
  )
})
