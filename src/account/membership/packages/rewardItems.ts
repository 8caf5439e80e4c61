/*
 * Builds the rewards to show for a package, in a fixed order. The shares of orders come from the
 * package and are listed when above zero, while the shares for joining come from the user and are
 * listed for grades other than 1. An item that doesn't apply enters the list as `false` and is
 * filtered out at the end.
 */
import type { CurrentUser } from '#/store/currentUser.ts'
import type { ShopMemberPackage } from '#/store/memberships.ts'
import type { IconName } from '#/ui/icons/Icon.tsx'
import type { Colour } from '#/ui/style/colours.ts'

const gold = 'rgb(255 215 0)'
const silver = 'rgb(192 192 192)'

export interface RewardItem {
  title: string
  content: string
  /** Says more when the item is tapped. */
  remark: string
  /** A picture under `assets/svg`, in its own colours unless `colour` is set. */
  picture?: string
  colour?: Colour
  icon?: IconName
}

/** What a package brings its member. */
export function rewardItems(
  { grade, discountOne, discountTwo }: ShopMemberPackage,
  user: Pick<CurrentUser, 'storeBrokerageRatio' | 'storeBrokerageTwo'> | undefined,
): RewardItem[] {
  // Cuts the shares to whole per cents: 12.9 becomes 12, and 0.5 becomes 0, which leaves its item
  // out. The assertion is there because `map` returns an array of unknown length.
  const [fanShare, secondShare] = [discountOne, discountTwo].map(Math.trunc) as [number, number]
  // Without a user the remarks on joining say 0%, since those items depend on the grade alone.
  const { storeBrokerageRatio = 0, storeBrokerageTwo = 0 } = user ?? {}
  const items: (RewardItem | false)[] = [
    {
      title: '订单奖励',
      content: '100%自购奖励',
      remark: '自购可获得100%红包奖励',
      picture: 'order-reward',
    },
    fanShare > 0 && {
      title: '粉丝订单奖励',
      content: '粉丝订单额外奖励',
      picture: 'person-reward',
      colour: gold,
      remark: `奖励粉丝订单开红包的${fanShare}%`,
    },
    secondShare > 0 && {
      title: '银客订单奖励',
      content: '银客订单额外奖励',
      picture: 'person-reward',
      colour: silver,
      remark: `奖励银客订单开红包的${secondShare}%`,
    },
    grade !== 1 && {
      title: '粉丝加盟奖励',
      content: '粉丝加盟返红包',
      picture: 'shop-plus',
      colour: gold,
      remark: `奖励粉丝加盟的${storeBrokerageRatio}%`,
    },
    grade !== 1 && {
      title: '银客加盟奖励',
      content: '银客加盟返红包',
      picture: 'shop-plus',
      colour: silver,
      remark: `奖励银客加盟的${storeBrokerageTwo}%`,
    },
    { title: '积分兑换', content: '苹果手机可兑', remark: '请去自营商城兑换商品', icon: 'gift' },
    { title: '赠送热度', content: '热度可转订单', remark: '赠送一定数量热度', picture: 'heat' },
    {
      title: '隐藏优惠',
      content: '海量优惠券',
      picture: 'coupon',
      remark: '先领券再下单，花更少的钱，购超值的物',
    },
    { title: '更多特权', content: '', remark: '敬请期待', picture: 'crown' },
  ]
  // From this comparison TypeScript infers that only `RewardItem`s are left, as the return type
  // demands. `filter(Boolean)` wouldn't tell it so.
  return items.filter((item) => item !== false)
}
