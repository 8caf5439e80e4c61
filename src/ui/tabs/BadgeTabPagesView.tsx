import { WrapShimmer } from '#/ui/style/WrapShimmer.tsx'
import { type TabPagesProps, TabPagesView } from './TabPagesView.tsx'

interface TabItem {
  title: string
  /** Marks a tab whose orders carry a red packet. */
  hasHb?: boolean
}

interface BadgeTabPagesProps extends Pick<TabPagesProps, 'pages' | 'initialIndex' | 'stripPadding'> {
  tabItems: TabItem[]
}

/** Tab pages whose tabs can carry a "红包" badge; the tab of the user's own purchases shimmers. */
export function BadgeTabPagesView({ tabItems, ...rest }: BadgeTabPagesProps) {
  return <TabPagesView {...rest} className="" tabTitles={tabItems.map(BadgeTab)} />
}

function BadgeTab({ title, hasHb }: TabItem) {
  return (
    <>
      {title === '自购' ? (
        <WrapShimmer baseColor="var(--main)" highlightColor="var(--warm)">
          <span>{title}</span>
        </WrapShimmer>
      ) : (
        title
      )}
      {hasHb === true && (
        <span className="absolute -top-[calc(10px/var(--letter-scale,1))] left-full -ml-1 whitespace-nowrap rounded-lg rounded-bl-[1px] bg-danger-soft px-1.5 py-px text-[7px] text-danger leading-[1.4]">
          <WrapShimmer baseColor="var(--danger)">
            <span>红包</span>
          </WrapShimmer>
        </span>
      )}
    </>
  )
}
