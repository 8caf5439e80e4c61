import type { TabItem } from '#/store/template.ts'
import { BuildIconFromUrl } from '#/ui/picture/BuildIconFromUrl.tsx'
import { TabButton } from './TabButton.tsx'
import { TabIcon } from './TabIcon.tsx'
import type { TabBarProps } from './tabBar.ts'

/** Style "8": floats over the page, the first tab a round button of its own. */
export function AiTabBar({ items: [first, ...others], current, onSelect }: TabBarProps) {
  return (
    <nav className="ai-bar">
      {first && <BuildAiTabButton item={first} isCurrent={current === 0} onTap={() => onSelect(0)} />}
      <div className="ai-box ai-tabs">
        {others.map((item, index) => (
          <TabButton
            key={index}
            label={item.text}
            isCurrent={index + 1 === current}
            onTap={() => onSelect(index + 1)}
            className="h-14 flex-1 gap-0.5 text-[11px]"
          >
            <TabIcon item={item} isCurrent={index + 1 === current} size={26} />
            {item.text}
          </TabButton>
        ))}
      </div>
    </nav>
  )
}

/** The assistant's tab is alive: its letters glow while it is open, else a phoenix flies. */
function BuildAiTabButton(props: { item: TabItem; isCurrent: boolean; onTap: () => void }) {
  const { item, isCurrent, onTap } = props
  const animation = `assets/images/lottie/${isCurrent ? 'Ai' : 'Phoenix Dancing'}.json`
  return (
    <TabButton
      label={item.text}
      isCurrent={isCurrent}
      onTap={onTap}
      className="ai-box size-12 shrink-0 overflow-hidden"
    >
      {item.text === 'AI' ? (
        <BuildIconFromUrl item={{ iconUrl: animation }} width={48} height={48} />
      ) : (
        <span className="overflow-hidden rounded-full">
          <TabIcon item={item} isCurrent={isCurrent} size={36} />
        </span>
      )}
    </TabButton>
  )
}
