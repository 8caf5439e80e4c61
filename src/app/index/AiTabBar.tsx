import { BuildIconFromUrl } from '#/ui/picture/BuildIconFromUrl.tsx'
import { TabButtons } from './TabButtons.tsx'
import { TabIcon } from './TabIcon.tsx'
import type { TabBarProps } from './tabBar.ts'

/** Style "8": floats over the page, the first tab a round button of its own. */
export function AiTabBar({ items, current, onSelect }: TabBarProps) {
  return (
    <nav className="ai-bar">
      <BuildAiTabButton items={items.slice(0, 1)} current={current} onSelect={onSelect} />
      <div className="ai-box ai-tabs">
        <TabButtons
          items={items.slice(1)}
          current={current - 1}
          onSelect={(index) => onSelect(index + 1)}
          className="h-14 flex-1 gap-0.5 text-[11px]"
        >
          {(item, isCurrent) => (
            <>
              <TabIcon item={item} isCurrent={isCurrent} size={26} />
              <span className="tab-name">{item.text}</span>
            </>
          )}
        </TabButtons>
      </div>
    </nav>
  )
}

/** The assistant's tab is alive: its letters glow while it is open, else a phoenix flies. */
function BuildAiTabButton(props: TabBarProps) {
  return (
    <TabButtons {...props} className="ai-box size-12 shrink-0 overflow-hidden">
      {(item, isCurrent) =>
        item.text === 'AI' ? (
          <BuildIconFromUrl
            item={{ iconUrl: `assets/images/lottie/${isCurrent ? 'Ai' : 'Phoenix Dancing'}.json` }}
            width={48}
            height={48}
          />
        ) : (
          <span className="overflow-hidden rounded-full">
            <TabIcon item={item} isCurrent={isCurrent} size={36} />
          </span>
        )
      }
    </TabButtons>
  )
}
