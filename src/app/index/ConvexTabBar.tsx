/*
 * Draws a tab bar with a raised hill in its background, in two variants that differ only in which
 * index is raised: the chosen tab, or a fixed one in the middle.
 */
import { TabButtons } from './TabButtons.tsx'
import { TabIcon } from './TabIcon.tsx'
import type { TabBarProps } from './tabBar.ts'

/** A bar with a hill, on which the chosen tab stands. */
export function ConvexTabBar(props: TabBarProps) {
  return <HillBar {...props} raised={props.current} />
}

/** Style "0": the hill stays in the middle. */
export function FixedConvexTabBar(props: TabBarProps) {
  // Five tabs raise index 2, the true middle; four also raise index 2, the third tab.
  return <HillBar {...props} raised={Math.floor(props.items.length / 2)} />
}

/**
 * The hill is as wide as one tab, and the shift is a percentage of its own width. With five tabs
 * it is 20% wide, and raised 2 moves it by 200% of that, to 40% of the bar, where the third tab
 * begins.
 */
function HillBar({ raised, ...props }: TabBarProps & { raised: number }) {
  return (
    <nav className="convex-bar">
      <div className="convex-background">
        <svg
          aria-hidden="true"
          viewBox="0 0 100 20"
          style={{ width: `${100 / props.items.length}%`, transform: `translateX(${raised * 100}%)` }}
        >
          <path d="M0 20.5C20 20.5 22 0 50 0S80 20.5 100 20.5z" />
        </svg>
      </div>
      <TabButtons {...props} className="convex-tab">
        {(item, isCurrent, index) => (
          <>
            <span className="convex-icon" data-raised={index === raised || undefined}>
              <TabIcon item={item} isCurrent={isCurrent} size={40} />
            </span>
            <span className="tab-name">{item.text}</span>
          </>
        )}
      </TabButtons>
    </nav>
  )
}
